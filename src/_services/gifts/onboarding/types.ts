/** One-line hints that nudge a new player. */
export enum EOnboardingHintTypes {
  REGISTRATION_HINT = 'registration-hint',
  GIFT_HINT = 'gift-hint',
  CASHIER_HINT = 'cashier-hint',
  CASHIER_GIFT_HINT = 'cashier-gift-hint',
}

/** The hints that are up; the first one is on screen. */
export type OnboardingState = EOnboardingHintTypes[];

export const onboardingState: OnboardingState = [];
