/*
 * Defines the actions that control the onboarding hints. Two of them only ask for a check, which
 * the onboarding saga makes, while the show and hide pairs change the queue of hints in the
 * reducer. A hint is thus raised by the saga after its check, and leaves the queue when its hide
 * action is dispatched.
 */
import { defineAction } from '@/core/redux/defineAction';

/**
 * The values are the action types that reducers and sagas match, so they must stay unique across
 * the store.
 */
export enum EOnboardingTypes {
  INIT = '@onboarding/INIT',
  SHOW_GIFT_ONBOARDING = '@onboarding/SHOW_GIFT_ONBOARDING',
  SHOW_REGISTRATION_HINT = '@onboarding/SHOW_REGISTRATION_HINT',
  HIDE_REGISTRATION_HINT = '@onboarding/HIDE_REGISTRATION_HINT',
  SHOW_GIFT_HINT = '@onboarding/SHOW_GIFT_HINT',
  HIDE_GIFT_HINT = '@onboarding/HIDE_GIFT_HINT',
  SHOW_CASHIER_HINT = '@onboarding/SHOW_CASHIER_HINT',
  HIDE_CASHIER_HINT = '@onboarding/HIDE_CASHIER_HINT',
  SHOW_CASHIER_GIFTS_HINT = '@onboarding/SHOW_CASHIER_GIFTS_HINT',
  HIDE_CASHIER_GIFTS_HINT = '@onboarding/HIDE_CASHIER_GIFTS_HINT',
}

/** Checks whether to show the registration hint to a guest. */
export const onboardingInit = defineAction(EOnboardingTypes.INIT);
/** Checks which hints to show for the player's gifts. */
export const showGiftOnboarding = defineAction(EOnboardingTypes.SHOW_GIFT_ONBOARDING);
/**
 * Adds the hint without any check of its own.
 */
export const showOnboardingRegistration = defineAction(EOnboardingTypes.SHOW_REGISTRATION_HINT);
export const hideOnboardingRegistration = defineAction(EOnboardingTypes.HIDE_REGISTRATION_HINT);
export const showOnboardingGift = defineAction(EOnboardingTypes.SHOW_GIFT_HINT);
export const hideOnboardingGift = defineAction(EOnboardingTypes.HIDE_GIFT_HINT);
export const showOnboardingCashier = defineAction(EOnboardingTypes.SHOW_CASHIER_HINT);
export const hideOnboardingCashier = defineAction(EOnboardingTypes.HIDE_CASHIER_HINT);
export const showOnboardingCashierGifts = defineAction(EOnboardingTypes.SHOW_CASHIER_GIFTS_HINT);
export const hideOnboardingCashierGifts = defineAction(EOnboardingTypes.HIDE_CASHIER_GIFTS_HINT);
