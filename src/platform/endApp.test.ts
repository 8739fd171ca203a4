import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import { endApp } from './endApp';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));

it('restarts when the player returns to the closed app', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const leave = jest.spyOn(BackHandler, 'exitApp');
  endApp();
  expect(leave).toHaveBeenCalled();

  const [, listener] = listen.mock.lastCall ?? [];
  listener?.('background');
  expect(reloadAppAsync).not.toHaveBeenCalled();
  listener?.('active');
  expect(reloadAppAsync).toHaveBeenCalled();
});
