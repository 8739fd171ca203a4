/*
 * Shows a placeholder titled "Promotions" in place of page content.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function CasinoPromoPage() {
  return <ScreenPlaceholder title="Promotions" />;
}
