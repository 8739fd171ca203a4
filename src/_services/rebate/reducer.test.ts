/*
 * Checks how a balance event changes the availability that an earlier action has set.
 */
import { wsUserBalance } from '@/_services/user/actions';
import { setRebateAvailableStatusAction } from './actions';
import { rebateReducer } from './reducer';

// Null keeps the earlier value, while a missing field counts as false.
it.each([
  [true, { bet_cashback_available: null }, true],
  [true, { bet_cashback_available: false }, false],
  [true, {}, false],
  [false, { bet_cashback_available: true }, true],
])('available: %s, then a balance event with %j', (before, event, expected) => {
  const state = rebateReducer(undefined, setRebateAvailableStatusAction(before));
  // The cast allows an event with just the fields needed here.
  const balance = { currency: 'EUR', ...event } as unknown as Parameters<typeof wsUserBalance>[0];
  expect(rebateReducer(state, wsUserBalance(balance)).available).toBe(expected);
});
