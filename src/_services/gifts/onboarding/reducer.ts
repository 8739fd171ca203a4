import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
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

preserve('onboarding', { onSignIn: true, onCurrencyChange: true });

const { REGISTRATION_HINT, GIFT_HINT, CASHIER_HINT, CASHIER_GIFT_HINT } = EOnboardingHintTypes;

const raise = (hint: EOnboardingHintTypes) => (hints: OnboardingState) => [...hints, hint];
const dismiss = (hint: EOnboardingHintTypes) => (hints: OnboardingState) => hints.filter((other) => other !== hint);

export const onboardingReducers = createReducer(onboardingState, (builder) =>
  builder
    .addCase(showOnboardingRegistration, raise(REGISTRATION_HINT))
    .addCase(hideOnboardingRegistration, dismiss(REGISTRATION_HINT))
    .addCase(userLoginSuccess, dismiss(REGISTRATION_HINT))
    .addCase(showOnboardingGift, raise(GIFT_HINT))
    .addCase(hideOnboardingGift, dismiss(GIFT_HINT))
    .addCase(showOnboardingCashier, raise(CASHIER_HINT))
    .addCase(hideOnboardingCashier, dismiss(CASHIER_HINT))
    .addCase(showOnboardingCashierGifts, raise(CASHIER_GIFT_HINT))
    .addCase(hideOnboardingCashierGifts, dismiss(CASHIER_GIFT_HINT))
    .addCase(userAuthLogout, () => onboardingState),
);
