import { useUserIsLogged } from '@/_services/user/hooks';
import { logFailure } from '@/core/log';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { useOnChange } from '@/core/useOnChange';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';

/** Tells once of a block, after the sign-out that it caused or at the next start. */
export function useUserBlocked() {
  const isLogged = useUserIsLogged();
  const notify = useSystemNotification(ESystemNotificationNames.userBlocked);

  const tell = async () => {
    if (!(await localStorageManager.getValue(ELocalStorageKeys.USER_BLOCKED))) return;
    notify({ status: 'error', showOnAllPages: true });
    await localStorageManager.clearValue(ELocalStorageKeys.USER_BLOCKED);
  };
  // The sign-out is what follows a block.
  useOnChange(() => tell().catch(logFailure), isLogged);
}
