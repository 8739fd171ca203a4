/*
 * Renders the placeholder screen titled "Casino" and takes no props.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function CasinoCataloguePage() {
  return <ScreenPlaceholder title="Casino" />;
}
