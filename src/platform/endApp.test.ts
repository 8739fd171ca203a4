import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import { endApp } from './endApp';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

it('starts over when the player comes back to the app that they closed', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const leave = jest.spyOn(BackHandler, 'exitApp');
  endApp();
  expect(leave).toHaveBeenCalled();

  const [, tell] = listen.mock.lastCall ?? [];
  tell?.('background');
  expect(reloadAppAsync).not.toHaveBeenCalled();
  tell?.('active');
  expect(reloadAppAsync).toHaveBeenCalled();
});
