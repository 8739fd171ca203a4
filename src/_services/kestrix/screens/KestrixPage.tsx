import { ScreenPlaceholder } from '@/ui/placeholder';

export function KestrixPage() {
  return <ScreenPlaceholder title="Trading" />;
}
