import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { getInitDataAction } from '@/core/init-data/actions';
import { userAuthLogout } from '@/core/session/actions';
import { startApp } from './startApp';

/** Like `startApp`, but with init data, so that players can sign in. */
export async function openApp(options?: Parameters<typeof startApp>[0]) {
  const app = await startApp(options);
  const { dispatch, getState } = app.store;
  dispatch(getInitDataAction());
  await waitFor(() => expect(getState().initData.lang).toBe('en'));

  return {
    ...app,
    signIn: async (name: string, password = 'Velmora1') => {
      dispatch(postAuthLogin({ login: `${name}@velmora.example`, password }));
      // Not every player has an e-mail address, and the ids can be numbers.
      const first_name = name.replace(/^./, (initial) => initial.toUpperCase());
      await waitFor(() => expect(getState().user.user).toMatchObject({ first_name }));
    },
    signOut: () =>
      new Promise<void>((callback) => {
        dispatch(userAuthLogout({ disableNavigate: true, callback }));
      }),
  };
}

export type OpenedApp = Awaited<ReturnType<typeof openApp>>;
