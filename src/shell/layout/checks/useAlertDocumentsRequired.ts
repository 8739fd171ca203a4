import { useSelector } from 'react-redux';
import { getUserDocumentsRequiredState } from '@/_services/user/selectors';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useSectionPath } from './useSectionPath';

/** Warns of the day on which the account will be frozen for want of documents. */
export function useAlertDocumentsRequired() {
  const { pathname } = useLocation();
  const { documentsRequired, freezed_after: time } = useSelector(getUserDocumentsRequiredState);
  const isAtPlay = useSectionPath(['/game/', '/games/', '/game-iframe/', '/account/cashier']);
  const notify = useSystemNotification(ESystemNotificationNames.userWillBeFrozenIn);

  const warn = () => {
    if (documentsRequired === true && time && isAtPlay) {
      notify({ status: 'error', showOnAllPages: true, settings: { time } });
    }
  };
  // Every such page warns anew.
  useOnChange(warn, documentsRequired, time, isAtPlay, pathname);
}
