/*
 * Shows a "Game search" placeholder; no search is started here.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function GameSearch() {
  return <ScreenPlaceholder title="Game search" />;
}
