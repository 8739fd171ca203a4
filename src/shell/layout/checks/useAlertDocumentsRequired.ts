import { useSelector } from 'react-redux';
import { getUserDocumentsRequiredState } from '@/_services/user/selectors';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useIsAtPath } from './useIsAtPath';

/** When a page for playing or payments opens, warns that the account will be frozen because documents are missing. */
export function useAlertDocumentsRequired() {
  const { pathname } = useLocation();
  const { documentsRequired, freezed_after: time } = useSelector(getUserDocumentsRequiredState);
  const isAtPlay = useIsAtPath(['/game/', '/games/', '/game-iframe/', '/account/cashier']);
  const notify = useSystemNotification(ESystemNotificationNames.userWillBeFrozenIn);

  const showWarning = () => {
    if (documentsRequired && time && isAtPlay) {
      notify({ status: 'error', showOnAllPages: true, settings: { time } });
    }
  };
  // Includes the path, to repeat the warning on each of these pages.
  useEffectOn(showWarning, documentsRequired, time, isAtPlay, pathname);
}
