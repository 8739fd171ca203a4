/*
 * Runs fingerprint sign-in against a started app and its test server: enabling it, signing in with
 * the stored key, and what follows when that key is refused or gone. The keychain is replaced by a
 * map and key creation can be made to fail, while the other `rsaKeys` functions stay real.
 * `choice` reads the saved setting and `player` the signed-in e-mail, so the tests check storage
 * and store rather than the hook's internals. The tests share the app, the map and the flags, so
 * state left by one is visible to the next.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getUserField } from '@/_services/user/selectors';
import { userAuthLogout } from '@/core/session/actions';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { getNotifications } from '@/system/notifications/selectors';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type StartedApp, startApp } from '@/testing/startApp';
import { EAuthModalNames } from '../../modals';
import { postAuthLogin } from '../actions';
import { EBiometricAuth } from '../types';
import { BiometricRegistrationPromptModal } from './BiometricRegistrationPromptModal';
import { useBiometric } from './useBiometric';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockEntries = new Map<string, string>();
let mockIsCancelled = false;
jest.mock('@/platform/keychain', () => ({
  keychain: {
    get: async (name: string, options?: object) => {
      // Only reads with options fail, so a plain read still succeeds while the prompt counts as
      // cancelled.
      if (options && mockIsCancelled) throw new Error('Canceled');
      return mockEntries.get(name);
    },
    set: async (name: string, value: string) => void mockEntries.set(name, value),
    remove: async (name: string) => void mockEntries.delete(name),
  },
}));

let mockCreatesKeys = true;
jest.mock('@/platform/rsaKeys', () => {
  const keys = jest.requireActual('@/platform/rsaKeys');
  // The flag is read on each call, so a test can switch it after the module has been loaded.
  return { ...keys, createKeyPair: async () => (mockCreatesKeys ? keys.createKeyPair() : Promise.reject(new Error())) };
});

let app: StartedApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.server.close());

const player = () => getUserField('email')(app.store.getState());
const choice = () => localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
const WithStore = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;
const renderBiometric = () => renderHook(useBiometric, { wrapper: WithStore }).result;

const openPrompt = () =>
  renderWithProviders(
    <WithStore>
      <BiometricRegistrationPromptModal id={EAuthModalNames.biometricRegistrationPromptModal} settings={{}} />
    </WithStore>,
  );

it('signs in by fingerprint after the player has enabled it, and offers a new key if the server refuses it', async () => {
  const before = renderBiometric();
  // `autoFocus` starts as false and turns true only once storage has answered that no fingerprint
  // choice is saved.
  await waitFor(() => expect(before.current.autoFocus).toBe(true));
  await act(() => before.current.invokeBiometricAuth());

  app.store.dispatch(postAuthLogin({ login: 'emma@velmora.example', password: 'Velmora1' }));
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  openPrompt();
  fireEvent.press(screen.getByText('Improve'));
  await waitFor(async () => expect(await choice()).toBe('true'));
  screen.unmount();
  await new Promise<void>((callback) => {
    app.store.dispatch(userAuthLogout({ disableNavigate: true, callback }));
  });
  expect(player()).toBeUndefined();

  // The hook reads the choice once, on mount, so the saved "true" needs a new render.
  const after = renderBiometric();
  await act(() => after.current.invokeBiometricAuth());
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  expect(after.current.autoFocus).toBe(false);

  const key = mockEntries.get('service_1') ?? '';
  // The hook sends `username` as the token, so the server gets "refused", signed with the
  // unchanged private key.
  mockEntries.set('service_1', JSON.stringify({ ...JSON.parse(key), username: 'refused' }));
  await act(() => after.current.invokeBiometricAuth());
  await waitFor(async () => expect(await choice()).toBeUndefined());
  // The server also refuses players on a break, whose key works again afterwards.
  mockEntries.set('service_1', key);
  await act(() => after.current.invokeBiometricAuth());
  await waitFor(async () => expect(await choice()).toBe('true'));

  openPrompt();
  fireEvent.press(screen.getByText('Skip'));
  await waitFor(async () => expect(await choice()).toBe('skip'));
  // Otherwise the sign-in page would go on asking for a fingerprint.
  expect(mockEntries.has('service_1')).toBe(false);
});

it('resets the choice if the key was deleted, but not if the player cancels the fingerprint prompt', async () => {
  await localStorageManager.setValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE, EBiometricAuth.TRUE);
  // The first half keeps both entries. The second removes only `server_2`, which is enough for the
  // key to count as deleted.
  mockEntries.set('service_1', '{}').set('server_2', 'marker');
  const { current } = renderBiometric();
  mockIsCancelled = true;
  await act(current.invokeBiometricAuth);
  expect(await choice()).toBe('true');

  mockIsCancelled = false;
  mockEntries.delete('server_2');
  await act(current.invokeBiometricAuth);
  expect(await choice()).toBeUndefined();
});

it('shows a notice if the phone can’t create the keys', async () => {
  mockCreatesKeys = false;
  openPrompt();
  fireEvent.press(screen.getByText('Improve'));
  // `toMatchObject` also compares the array's length, so exactly one notice is expected.
  await waitFor(() => expect(getNotifications(app.store.getState())).toMatchObject([{ status: 'error' }]));
  // A failed setup is saved like a refusal.
  expect(await choice()).toBe('skip');
});
