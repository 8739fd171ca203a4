import { useSelector } from 'react-redux';
import { getUserDocumentsRequiredState } from '@/_services/user/selectors';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useIsAtPath } from './useIsAtPath';

/**
 * Warns that the account will be frozen, and when, because documents are missing. Only on pages for playing and
 * payments.
 */
export function useAlertDocumentsRequired() {
  const { pathname } = useLocation();
  const { documentsRequired, freezed_after: time } = useSelector(getUserDocumentsRequiredState);
  const isAtPlay = useIsAtPath(['/game/', '/games/', '/game-iframe/', '/account/cashier']);
  const notify = useSystemNotification(ESystemNotificationNames.userWillBeFrozenIn);

  const showWarning = () => {
    if (documentsRequired === true && time && isAtPlay) {
      notify({ status: 'error', showOnAllPages: true, settings: { time } });
    }
  };
  // Includes the path, to repeat the warning on each of these pages.
  useEffectOn(showWarning, documentsRequired, time, isAtPlay, pathname);
}
