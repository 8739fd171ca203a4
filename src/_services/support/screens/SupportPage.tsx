import { ScreenPlaceholder } from '@/ui/placeholder';

export function SupportPage() {
  return <ScreenPlaceholder title="Support" />;
}
