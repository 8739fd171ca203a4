/*
 * Renders a placeholder screen that has only a title.
 */
import { ScreenPlaceholder } from '@/ui/placeholder';

export function SourceOfWealth() {
  return <ScreenPlaceholder title="Source of wealth" />;
}
