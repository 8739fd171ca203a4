/*
 * Shows a placeholder screen with the title "Game contributions".
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function ContributionPage() {
  return <ScreenPlaceholder title="Game contributions" />;
}
