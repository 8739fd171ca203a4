import { useOnChange } from '@/core/useOnChange';
import { go, history } from './history';
import { useLocation } from './Router';

/** Stands where there is no page, and leads to one in the player's language. The way back doesn't lead here again. */
export function Redirect({ to }: { to: string }) {
  const { key } = useLocation();

  const leave = () => {
    // Who has gone elsewhere meanwhile stays there.
    if (history.location.key === key) go(to, { replace: true });
  };
  useOnChange(leave, key, to);

  return null;
}
