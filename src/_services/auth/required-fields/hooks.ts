import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { useGetRegistrationSearchParams } from '../registration/hooks';
import { getShouldConfirmUserPhone } from './selectors';

/** Returns the phone that waits for its SMS code. Null after "Back", so that the player can enter another number. */
export function usePhoneToConfirm() {
  const confirmation = useSelector(getShouldConfirmUserPhone);
  const { phone, userId = '' } = useGetRegistrationSearchParams();
  const player = useUser();
  if (!phone) return null;
  // After a reload, only the URL names the number.
  const isUnconfirmed = player && !player.has_confirmed_phone;
  return confirmation ?? (isUnconfirmed ? { phone, userId } : null);
}
