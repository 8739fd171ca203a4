/*
 * Home variant: shows a "Casino" placeholder and reads no state.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function CasinoHomePage() {
  return <ScreenPlaceholder title="Casino" />;
}
