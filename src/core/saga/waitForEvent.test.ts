/*
 * Races `waitForEvent` against a delay of 10 ms, and counts the listeners that remain, once for
 * each winner.
 */
import { runSaga } from 'redux-saga';
import { call, delay, race } from 'typed-redux-saga';
import { createListeners } from '@/platform/listeners';
import { waitForEvent } from './waitForEvent';

it('leaves no listener behind when another effect wins the race', async () => {
  const listeners = createListeners();
  const subscribe = (emit: (event: string) => void) => listeners.add(() => emit('event'));
  const wait = () =>
    runSaga({}, function* () {
      return yield* race({ event: call(waitForEvent<string>, subscribe, () => true), isOver: delay(10) });
    });

  const interrupted = wait();
  // No await is needed first: `runSaga` runs up to the first blocking effect before it returns.
  expect(listeners.size).toBe(1);
  expect(await interrupted.toPromise()).toEqual({ isOver: true });
  expect(listeners.size).toBe(0);

  const successful = wait();
  listeners.notify();
  // `waitForEvent` returns nothing, so the winner shows by its key alone, whose value is
  // undefined.
  expect(await successful.toPromise()).toHaveProperty('event');
  expect(listeners.size).toBe(0);
});
