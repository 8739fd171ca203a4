import { useSelector } from 'react-redux';
import { useGetRegistrationSearchParams } from '@/_services/auth/registration/hooks';
import { getShouldConfirmUserPhone } from './selectors';

/** The phone whose SMS code is awaited. Whoever goes back from there can give another number. */
export function usePhoneToConfirm() {
  const demand = useSelector(getShouldConfirmUserPhone);
  const { phone } = useGetRegistrationSearchParams();
  return phone ? demand : null;
}
