import { ScreenPlaceholder } from '@/ui/placeholder';

export function SuperMainPage() {
  return <ScreenPlaceholder title="Welcome" />;
}
