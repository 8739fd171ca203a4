import { useCheckRequiredFields } from './useCheckRequiredFields';
import { useShowSourceOfWealth } from './useShowSourceOfWealth';

/**
 * Redirects the player to forms that come before everything else. A component of its own, so that it doesn't re-render
 * the layout.
 */
export function RequiredForms() {
  useShowSourceOfWealth();
  useCheckRequiredFields();
  return null;
}
