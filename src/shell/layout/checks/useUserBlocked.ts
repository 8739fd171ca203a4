import { useUserIsLogged } from '@/_services/user/hooks';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { useEffectOn } from '@/core/useEffectOn';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';

/** Shows once that the player was blocked: after the sign-out, or at the next start. */
export function useUserBlocked() {
  const isLogged = useUserIsLogged();
  const notify = useSystemNotification(ESystemNotificationNames.userBlocked);

  const notifyOnce = async () => {
    if (!(await localStorageManager.getValue(ELocalStorageKeys.USER_BLOCKED))) return;
    notify({ status: 'error', showOnAllPages: true });
    await localStorageManager.clearValue(ELocalStorageKeys.USER_BLOCKED);
  };
  // Blocking a player signs them out, which changes `isLogged`.
  useEffectOn(() => void notifyOnce(), isLogged);
}
