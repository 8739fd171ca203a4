import { useUser } from '@/_services/user/hooks';
import { EPhoneConfirmation } from '@/_services/user/records';
import type { LoggedUser } from '@/_services/user/types';
import { EProfileModalNames, useProfileModal } from '../../../modals';

const neededFields = [
  't_nick',
  'first_name',
  'last_name',
  'year',
  'month',
  'day',
  'address_country',
  'address_city',
  'address_street',
  'address_zip',
] as const;

const isFilled = (user: LoggedUser) =>
  neededFields.every((name) => user[name]) &&
  // Set until the e-mail address is confirmed.
  !user.can_change_email &&
  // A phone may be confirmed by SMS or by an operator.
  user.phones?.some(({ confirmed }) => confirmed !== EPhoneConfirmation.UNCONFIRMED);

/** Returns a function that checks whether the profile is incomplete. If so, it also opens a modal that says so. */
export function useCheckingIsUserDataFilled() {
  const user = useUser();
  const showModal = useProfileModal(EProfileModalNames.notFullFilledAccountInfo);
  return () => {
    const isIncomplete = user !== false && !isFilled(user);
    if (isIncomplete) showModal();
    return isIncomplete;
  };
}
