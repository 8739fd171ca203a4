import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { useLocation } from '@/core/routing/Router';
import { useGetRegistrationSearchParams } from '../registration/hooks';
import { getShouldConfirmUserPhone } from './selectors';

/** Returns the phone that waits for its SMS code. Null after "Back", so that the player can enter another number. */
export function usePhoneToConfirm() {
  const confirmation = useSelector(getShouldConfirmUserPhone);
  const { phone } = useGetRegistrationSearchParams();
  const { phoneToConfirm = null } = (useLocation().state ?? {}) as { phoneToConfirm?: typeof confirmation };
  const player = useUser();
  if (!phone) return null;
  // After a reload, only the location has the number. Its state, since a link could put a stranger's into the URL.
  const isUnconfirmed = player && !player.has_confirmed_phone;
  return confirmation ?? (isUnconfirmed ? phoneToConfirm : null);
}
