/*
 * Keeps the queue of onboarding hints. Show actions append a hint, and hide actions remove it,
 * which brings the next one to the front. Signing in removes the hint meant for guests, and
 * signing out empties the queue.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import {
  hideOnboardingCashier,
  hideOnboardingCashierGifts,
  hideOnboardingGift,
  hideOnboardingRegistration,
  showOnboardingCashier,
  showOnboardingCashierGifts,
  showOnboardingGift,
  showOnboardingRegistration,
} from './actions';
import { EOnboardingHintTypes, type OnboardingState, onboardingState } from './types';

// Hints already queued outlast a sign-in and a change of currency or language. The reducer below
// decides what a sign-in removes.
keepState('onboarding', { onSignIn: true, onCurrencyOrLanguageChange: true });

const { REGISTRATION_HINT, GIFT_HINT, CASHIER_HINT, CASHIER_GIFT_HINT } = EOnboardingHintTypes;

// The state is a queue of hints, of which the first one is shown.
const addHint = (hint: EOnboardingHintTypes) => (hints: OnboardingState) => [...hints, hint];
/**
 * Showing doesn't check for duplicates, so hiding removes every copy. Otherwise a dismissed hint
 * would come up again: gift, registration, gift becomes just registration.
 */
const removeHint = (hint: EOnboardingHintTypes) => (hints: OnboardingState) => hints.filter((other) => other !== hint);

export const onboardingReducers = createReducer(onboardingState, (builder) =>
  builder
    .addCase(showOnboardingRegistration, addHint(REGISTRATION_HINT))
    .addCase(hideOnboardingRegistration, removeHint(REGISTRATION_HINT))
    .addCase(userLoginSuccess, removeHint(REGISTRATION_HINT))
    .addCase(showOnboardingGift, addHint(GIFT_HINT))
    .addCase(hideOnboardingGift, removeHint(GIFT_HINT))
    .addCase(showOnboardingCashier, addHint(CASHIER_HINT))
    .addCase(hideOnboardingCashier, removeHint(CASHIER_HINT))
    .addCase(showOnboardingCashierGifts, addHint(CASHIER_GIFT_HINT))
    .addCase(hideOnboardingCashierGifts, removeHint(CASHIER_GIFT_HINT))
    .addCase(userAuthLogout, () => onboardingState),
);
