import AsyncStorage from '@react-native-async-storage/async-storage';
import { ELocalStorageKeys, ESessionStorageKeys } from './keys';
import { localStorageManager } from './localStorageManager';
import { sessionStorageManager } from './sessionStorageManager';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

it.each([
  ['storage', localStorageManager, ELocalStorageKeys.USER_BLOCKED],
  ['session', sessionStorageManager, ESessionStorageKeys.REGISTRATION_USER_ID],
] as const)('stores a value in the %s until it is cleared', async (_, manager, key) => {
  // Sagas call the methods without `this`.
  const { getValue, setValue, clearValue } = manager as typeof localStorageManager;

  expect(await getValue(key)).toBeUndefined();
  await setValue(key, '17');
  expect(await getValue(key)).toBe('17');
  await clearValue(key);
  expect(await getValue(key)).toBeUndefined();
});

it('uses a prefix for its keys', async () => {
  await localStorageManager.setValue(ELocalStorageKeys.CHAT_ACTIVE_TAB, 'messages');
  expect(await AsyncStorage.getItem('localStorage_activeTab')).toBe('messages');
});

it('keeps values in memory if the phone’s storage is full', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const [key, full] = [ELocalStorageKeys.USER_BLOCKED, new Error('The disk is full')];
  await localStorageManager.setValue(key, 'old');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full);
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(full);

  await localStorageManager.setValue(key, 'new');
  expect(await localStorageManager.getValue(key)).toBe('new');
  await localStorageManager.clearValue(key);
  expect(await localStorageManager.getValue(key)).toBeUndefined();
});
