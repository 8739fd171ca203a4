import { useEffectOn } from '@/core/useEffectOn';
import { go, history } from './history';
import { useLocation } from './Router';

/** Navigates to another page on mount. "Back" doesn't return here. */
export function Redirect({ to }: { to: string }) {
  const { key } = useLocation();

  const navigate = () => {
    // Skipped if the player has navigated elsewhere in the meantime.
    if (history.location.key === key) go(to, { replace: true });
  };
  useEffectOn(navigate, key, to);

  return null;
}
