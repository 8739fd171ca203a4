/** Short hints for new players. */
export enum EOnboardingHintTypes {
  REGISTRATION_HINT = 'registration-hint',
  GIFT_HINT = 'gift-hint',
  CASHIER_HINT = 'cashier-hint',
  CASHIER_GIFT_HINT = 'cashier-gift-hint',
}

/** Queue of hints. The first one is shown. */
export type OnboardingState = EOnboardingHintTypes[];

export const onboardingState: OnboardingState = [];
