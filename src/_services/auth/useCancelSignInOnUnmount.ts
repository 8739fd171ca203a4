import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getUserIsLogged } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { giveUpSignIn } from './authentication/actions';

/** Cancels a pending sign-in when the page or modal unmounts. */
export function useCancelSignInOnUnmount() {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(
    () => () => {
      // Signed-in players use these pages too, to confirm their address.
      if (!getUserIsLogged(getState())) dispatch(giveUpSignIn());
    },
    [dispatch, getState],
  );
}
