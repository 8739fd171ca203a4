/*
 * Checks that useAfterStart loads the late features as soon as one of certain realtime events
 * arrives, and that it removes its listener on unmount. An event emitter plays the socket:
 * emitting "any" with an event name calls the listener that the hook has added through `onAny`.
 */
import { EventEmitter } from 'node:events';
import { renderHook } from '@testing-library/react-native';
import { loadAfterStart } from '@/app/loadAfterStart';
import { useAfterStart } from './start';

const mockSocket = Object.assign(new EventEmitter(), {
  onAny: (listener: (name: string) => void) => mockSocket.on('any', listener),
  offAny: (listener: (name: string) => void) => mockSocket.off('any', listener),
});

jest.mock('@/app/loadAfterStart', () => ({ loadAfterStart: jest.fn() }));
jest.mock('@/core/realtime/socket', () => ({
  startRealtime: jest.fn(),
  // Hands over the socket at once, and returns the listener's own cleanup function. The final
  // check of the listener count depends on that.
  onSocket: (listen: (one: object) => () => void) => listen(mockSocket),
}));

it.each(['balance', 'user_blocked', 'gamstop_logout'])(
  'loads the features early for "%s", but not for events that arrive all the time',
  async (event) => {
    jest.mocked(loadAfterStart).mockClear();
    const { unmount } = await renderHook(() => useAfterStart(true));
    mockSocket.emit('any', 'rt_jackpots_changed');
    expect(loadAfterStart).not.toHaveBeenCalled();
    mockSocket.emit('any', event);
    expect(loadAfterStart).toHaveBeenCalledTimes(1);
    await unmount();
    expect(mockSocket.listenerCount('any')).toBe(0);
  },
);
