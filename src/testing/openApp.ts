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
      const login = `${name}@velmora.example`;
      const player = app.server.players.find((one) => one.login === login);
      dispatch(postAuthLogin({ login, password }));
      // The nickname identifies all players: some have no e-mail address, and the ids can be numbers.
      await waitFor(() => expect(getState().user.user).toMatchObject({ t_nick: player?.record.t_nick }));
    },
    signOut: () =>
      new Promise<void>((callback) => {
        dispatch(userAuthLogout({ disableNavigate: true, callback }));
      }),
  };
}

export type OpenedApp = Awaited<ReturnType<typeof openApp>>;
