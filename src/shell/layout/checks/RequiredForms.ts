import { useCheckRequiredFields } from './useCheckRequiredFields';
import { useShowSourceOfWealth } from './useShowSourceOfWealth';

/** A component of its own, so that these hooks don't re-render the layout. */
export function RequiredForms() {
  useShowSourceOfWealth();
  useCheckRequiredFields();
  return null;
}
