/*
 * Runs lists of actions through the onboarding reducer and compares the queue that is left.
 */
import { userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { hideOnboardingGift, showOnboardingGift, showOnboardingRegistration } from './actions';
import { onboardingReducers } from './reducer';

/**
 * The explicit `undefined` makes the reducer start from its own initial state. Without it,
 * `reduce` would take the first action for the state.
 */
const stateAfter = (...actions: Parameters<typeof onboardingReducers>[1][]) =>
  actions.reduce(onboardingReducers, undefined);

it('queues hints, removes all copies of a dismissed one, and clears the queue at a sign-out', () => {
  const raised = [showOnboardingGift(), showOnboardingRegistration(), showOnboardingGift()];
  expect(stateAfter(...raised)).toEqual(['gift-hint', 'registration-hint', 'gift-hint']);
  expect(stateAfter(...raised, hideOnboardingGift())).toEqual(['registration-hint']);
  // Signing in drops only the hint for guests.
  expect(stateAfter(...raised, userLoginSuccess({ _id: 'player' }))).toEqual(['gift-hint', 'gift-hint']);
  expect(stateAfter(...raised, userAuthLogout())).toEqual([]);
});
