import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLogoutAfterSelector } from '@/core/init-data/selectors';
import { useLocation } from '@/core/routing/Router';
import { userAuthLogout } from '@/core/session/actions';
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
  // Navigation counts as activity.
  useEffectOn(() => {
    lastNavigationAt.current = Date.now();
  }, pathname);

  useEffect(() => {
    if (!isLogged || !minutes) return;
    const clock = setInterval(() => {
      if (Date.now() - lastNavigationAt.current <= minutes * MS_PER_MINUTE) return;
      // Prevents a second sign-out while the first one is running.
      clearInterval(clock);
      dispatch(userAuthLogout());
    }, CHECK_INTERVAL);
    return () => clearInterval(clock);
  }, [dispatch, isLogged, minutes]);
}
