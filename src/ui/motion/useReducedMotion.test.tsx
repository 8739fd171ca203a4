/*
 * Counts how often system listeners are added and removed while components mount and unmount, to
 * check that all users of the hook share one set of subscriptions.
 */
import { AccessibilityInfo, type EmitterSubscription } from 'react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { useReducedMotion } from './useReducedMotion';

function Mover() {
  useReducedMotion();
  return null;
}

it('listens to the phone’s settings only while it is used', () => {
  const remove = jest.fn();
  const follow = jest
    .spyOn(AccessibilityInfo, 'addEventListener')
    .mockReturnValue({ remove } as Partial<EmitterSubscription> as EmitterSubscription);
  const [one, other] = [renderWithProviders(<Mover />), renderWithProviders(<Mover />)];
  one.unmount();
  // Two mounts make two calls, one for each setting, since the second component only joins.
  expect([follow.mock.calls.length, remove.mock.calls.length]).toEqual([2, 0]);
  other.unmount();
  renderWithProviders(<Mover />).unmount();
  // The third mount finds no subscriptions left and starts anew: 2 + 2 listeners were added, and
  // all four removed.
  expect([follow.mock.calls.length, remove.mock.calls.length]).toEqual([4, 4]);
});
