import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLogoutAfterSelector } from '@/core/init-data/selectors';
import { useLocation } from '@/core/routing/Router';
import { userAuthLogout } from '@/core/session/actions';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { useEffectOn } from '@/core/useEffectOn';

const CHECK_INTERVAL = 1_000;
const MS_PER_MINUTE = 60_000;

/** Signs out a player who stays on one page for longer than the server allows. */
export function useClockAutoLogout() {
  const dispatch = useDispatch();
  const { pathname } = useLocation();
  const isLogged = useUserIsLogged();
  const minutes = Number(useSelector(getLogoutAfterSelector));

  const lastNavigationAt = useRef(0);
  const storeNavigation = () => {
    lastNavigationAt.current = Date.now();
    // In a browser, all tabs share one session: an idle tab must not sign out a player who is active in another one.
    void localStorageManager.setValue(ELocalStorageKeys.LAST_NAVIGATION, String(lastNavigationAt.current));
  };
  // A sign-in counts, too, since the next page may take some time to open.
  useEffectOn(storeNavigation, pathname, isLogged);

  useEffect(() => {
    if (!isLogged || !minutes) return;
    const isIdleSince = (time: number) => Date.now() - time > minutes * MS_PER_MINUTE;
    let isRunning = true;
    const stop = () => {
      isRunning = false;
      clearInterval(clock);
    };
    const clock = setInterval(async () => {
      if (!isIdleSince(lastNavigationAt.current)) return;
      const lastInAnyTab = Number((await localStorageManager.getValue(ELocalStorageKeys.LAST_NAVIGATION)) ?? 0);
      // While the storage was read, the player may have opened a page in this tab.
      if (!isRunning || !isIdleSince(Math.max(lastNavigationAt.current, lastInAnyTab))) return;
      // Prevents a second sign-out while the first one is running.
      stop();
      dispatch(userAuthLogout());
    }, CHECK_INTERVAL);
    return stop;
  }, [dispatch, isLogged, minutes]);
}
