/*
 * Static "Live casino" placeholder, without props or hooks of its own.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function LiveDealersPage() {
  return <ScreenPlaceholder title="Live casino" />;
}
