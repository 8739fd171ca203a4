import { useSelector } from 'react-redux';
import { EAuthNotificationNames, useAuthNotification, useAuthNotificationClose } from '@/_services/auth/notifications';
import { getConfirmEmailState } from '@/_services/user/selectors';
import { DateManager } from '@/core/date/DateManager';
import { logFailure } from '@/core/log';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { useEffectOn } from '@/core/useEffectOn';

const { CONFIRM_EMAIL_DATE } = ELocalStorageKeys;
/** In ms. */
const SHOW_TIME = 30_000;

/** Once a day, reminds the player of an optional e-mail confirmation. */
export function useShowConfirmEmailOptionalNotification() {
  const { showConfirmAlert, shouldConfirmEmail } = useSelector(getConfirmEmailState);
  const notify = useAuthNotification(EAuthNotificationNames.showConfirmEmailNotification);
  const close = useAuthNotificationClose(EAuthNotificationNames.showConfirmEmailNotification);

  const updateReminder = async () => {
    if (!showConfirmAlert) close();
    // `shouldConfirmEmail` is also true for visitors.
    if (shouldConfirmEmail) return;
    if (!showConfirmAlert) {
      // The next player on this device is to be reminded at once.
      await localStorageManager.clearValue(CONFIRM_EMAIL_DATE);
      return;
    }
    const lastReminder = await localStorageManager.getValue(CONFIRM_EMAIL_DATE);
    if (lastReminder && DateManager.isDateToday(new Date(lastReminder))) return;
    notify({ status: 'warning', delay: SHOW_TIME, showOnAllPages: true });
    await localStorageManager.setValue(CONFIRM_EMAIL_DATE, new Date().toISOString());
  };
  useEffectOn(() => updateReminder().catch(logFailure), showConfirmAlert);
}
