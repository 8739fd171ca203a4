import { ScreenPlaceholder } from '@/ui/placeholder';

export function LotteryPage() {
  return <ScreenPlaceholder title="Lottery" />;
}
