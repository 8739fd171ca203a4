import { ScreenPlaceholder } from '@/ui/placeholder';

export function PlayGamePage() {
  return <ScreenPlaceholder title="Game" />;
}
