import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { EAuthModalNames } from '@/_services/auth/modals';
import { getUserField } from '@/_services/user/selectors';
import { userAuthLogout } from '@/core/session/actions';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { draw } from '@/testing/draw';
import { type StartedApp, startApp } from '@/testing/startApp';
import { postAuthLogin } from '../actions';
import { BiometricRegistrationPromptModal } from './BiometricRegistrationPromptModal';
import { useBiometric } from './useBiometric';

jest.mock('@/platform/keychain', () => {
  const entries = new Map<string, string>();
  return {
    keychain: {
      get: async (name: string) => entries.get(name),
      set: async (name: string, value: string) => void entries.set(name, value),
      remove: async (name: string) => void entries.delete(name),
    },
  };
});

let app: StartedApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.server.close());

const player = () => getUserField('email')(app.store.getState());
const choice = () => localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
const WithStore = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;
const drawBiometric = () => renderHook(useBiometric, { wrapper: WithStore }).result;

it('lets a player in by fingerprint once they have set it up', async () => {
  const before = drawBiometric();
  await waitFor(() => expect(before.current.autoFocus).toBe(true));
  await act(() => before.current.invokeBiometricAuth());

  app.store.dispatch(postAuthLogin({ login: 'emma@velmora.example', password: 'Velmora1' }));
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  draw(
    <WithStore>
      <BiometricRegistrationPromptModal id={EAuthModalNames.biometricRegistrationPromptModal} settings={{}} />
    </WithStore>,
  );
  fireEvent.press(screen.getByText('Improve'));
  await waitFor(async () => expect(await choice()).toBe('true'));
  screen.unmount();
  await new Promise<void>((callback) => {
    app.store.dispatch(userAuthLogout({ disableNavigate: true, callback }));
  });
  expect(player()).toBeUndefined();

  const after = drawBiometric();
  await act(() => after.current.invokeBiometricAuth());
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  expect(after.current.autoFocus).toBe(false);
});
