import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { getUserDocumentsRequiredState } from '@/_services/user/selectors';
import { useLocation } from '@/core/routing/Router';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useSectionPath } from './useSectionPath';

/** Warns of the day on which the account will be frozen for want of documents. */
export function useAlertDocumentsRequired() {
  const { pathname } = useLocation();
  const { documentsRequired, freezed_after: time } = useSelector(getUserDocumentsRequiredState);
  const isAtPlay = useSectionPath(['/game/', '/games/', '/game-iframe/', '/account/cashier']);
  const notify = useSystemNotification(ESystemNotificationNames.userWillBeFrozenIn);

  const warn = useEffectEvent(() => notify({ status: 'error', showOnAllPages: true, settings: { time } }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: every such page warns anew
  useEffect(() => {
    if (documentsRequired === true && time && isAtPlay) warn();
  }, [documentsRequired, time, isAtPlay, pathname]);
}
