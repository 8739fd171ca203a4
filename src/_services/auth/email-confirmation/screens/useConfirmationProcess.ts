/*
 * Watches two results in the store: a resend refused because the address is already confirmed,
 * which also shows a notice, and a fulfilled code check, a status that `endConfirmation` sets as
 * well.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { EAuthNotificationNames, useAuthNotification } from '../../notifications';
import { getUserEmailConfirmationResend, getUserEmailConfirmationStatus } from '../selectors';

/** Closes the modal or page once the address is confirmed. */
export function useConfirmationProcess(closeHandler?: () => void) {
  const resendStatus = useSelector(getUserEmailConfirmationResend);
  const notify = useAuthNotification(EAuthNotificationNames.sendEmailConfirmLinkErrorAlert);

  const showAlreadyConfirmed = useEffectEvent(() => {
    notify({ status: 'error', showOnAllPages: true });
    closeHandler?.();
  });

  // Compares with `false` exactly, since undefined means that there is no result yet.
  useEffect(() => {
    if (resendStatus === false) showAlreadyConfirmed();
  }, [resendStatus]);

  useStatusReached(useSelector(getUserEmailConfirmationStatus), ERequestStatus.FULFILLED, () => closeHandler?.());
}
