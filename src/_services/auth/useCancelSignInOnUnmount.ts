import { useStore } from 'react-redux';
import { getUserIsLogged } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { useEffectOn } from '@/core/useEffectOn';
import { giveUpSignIn } from './authentication/actions';

/** Cancels a pending sign-in or registration when the player leaves the page or closes the modal. */
export function useCancelSignInOnUnmount() {
  const { dispatch, getState } = useStore<RootState>();
  useEffectOn(() => () => {
    // Signed-in players use these pages too, to confirm their address.
    if (!getUserIsLogged(getState())) dispatch(giveUpSignIn());
  });
}
