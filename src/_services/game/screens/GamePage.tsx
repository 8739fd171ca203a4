import { ScreenPlaceholder } from '@/ui/placeholder';

export function GamePage() {
  return <ScreenPlaceholder title="Game" />;
}
