/*
 * Shows a placeholder with the title "Game", without props or state.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function GameSeoPage() {
  return <ScreenPlaceholder title="Game" />;
}
