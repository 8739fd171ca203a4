import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getUserIsLogged } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { giveUpSignIn } from './authentication/actions';

/** Stands in every page and window from which a visitor wants in: an answer that comes after it has gone lets nobody in. */
export function useGiveUpSignIn() {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(
    () => () => {
      // Players confirm their address there, too.
      if (!getUserIsLogged(getState())) dispatch(giveUpSignIn());
    },
    [dispatch, getState],
  );
}
