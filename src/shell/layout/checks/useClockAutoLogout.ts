import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLogoutAfterSelector } from '@/core/init-data/selectors';
import { useLocation } from '@/core/routing/Router';
import { userAuthLogout } from '@/core/session/actions';
import { useOnChange } from '@/core/useOnChange';

const TICK = 1000;
const MINUTE = 60_000;

/** Signs out a player who stays on one page for too long. */
export function useClockAutoLogout() {
  const dispatch = useDispatch();
  const { pathname } = useLocation();
  const isLogged = useUserIsLogged();
  const minutes = Number(useSelector(getLogoutAfterSelector));

  const movedAt = useRef(0);
  // Navigation counts as activity.
  useOnChange(() => {
    movedAt.current = Date.now();
  }, pathname);

  useEffect(() => {
    if (!isLogged || !minutes) return;
    const clock = setInterval(() => {
      if (Date.now() - movedAt.current <= minutes * MINUTE) return;
      // Prevents a second sign-out while the first one is running.
      clearInterval(clock);
      dispatch(userAuthLogout());
    }, TICK);
    return () => clearInterval(clock);
  }, [dispatch, isLogged, minutes]);
}
