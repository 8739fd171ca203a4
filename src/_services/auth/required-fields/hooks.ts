import { useSelector } from 'react-redux';
import { useGetRegistrationSearchParams } from '../registration/hooks';
import { getShouldConfirmUserPhone } from './selectors';

/** Returns the phone that waits for its SMS code. Null after "Back", so that the player can enter another number. */
export function usePhoneToConfirm() {
  const confirmation = useSelector(getShouldConfirmUserPhone);
  const { phone } = useGetRegistrationSearchParams();
  return phone ? confirmation : null;
}
