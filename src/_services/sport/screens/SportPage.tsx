import { ScreenPlaceholder } from '@/ui/placeholder';

export function SportPage() {
  return <ScreenPlaceholder title="Sports" />;
}
