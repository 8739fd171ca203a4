/*
 * Shows a "Live casino" placeholder and dispatches no loading itself.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function LiveCasinoCataloguePage() {
  return <ScreenPlaceholder title="Live casino" />;
}
