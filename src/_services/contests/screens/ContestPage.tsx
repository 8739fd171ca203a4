import { ScreenPlaceholder } from '@/ui/placeholder';

export function ContestPage() {
  return <ScreenPlaceholder title="Contest" />;
}
