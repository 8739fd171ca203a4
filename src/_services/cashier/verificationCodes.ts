/** Codes of the verifications that a payout may need. */
export enum ECashierPayoutHintErrorUserDocs {
  NO_CONFIRMED_PHONES = 'NO_CONFIRMED_PHONES',
  UNCONFIRMED_PURSES = 'UNCONFIRMED_PURSES',
  PERSONALITY_NOT_CONFIRMED = 'PERSONALITY_NOT_CONFIRMED',
  NO_CONFIRMED_EMAIL = 'NO_CONFIRMED_EMAIL',
  PROFILE_INFO_INCOMPLETE = 'PROFILE_INFO_INCOMPLETE',
}

const urls: Record<string, string> = {
  NO_CONFIRMED_PHONES: '/account/profile/verification/phone',
  UNCONFIRMED_PURSES: '/account/profile/verification/payment-methods',
  PERSONALITY_NOT_CONFIRMED: '/account/profile/verification',
  NO_CONFIRMED_EMAIL: '/account/profile/info',
  PROFILE_INFO_INCOMPLETE: '/account/profile/info',
};

export const getUrl = (code = '') => urls[code] ?? '/account/profile';

/** Entries of the payout hint's checklist, to be translated. */
export const ERROR_TITLES: Partial<Record<string, string>> = {
  NO_CONFIRMED_PHONES: 'Phone number',
  UNCONFIRMED_PURSES: 'Payment method',
  PERSONALITY_NOT_CONFIRMED: 'Identity',
  NO_CONFIRMED_EMAIL: 'Email',
  PROFILE_INFO_INCOMPLETE: 'Profile completion',
};

/** Entries of the modal that lists the missing verifications, to be translated. */
export const UNAPPROVED_REASONS: Partial<Record<string, string>> = {
  NO_CONFIRMED_PHONES: 'Phone number verification',
  // The modal adds the names of the payment methods.
  UNCONFIRMED_PURSES: 'Payment method verification for',
  PERSONALITY_NOT_CONFIRMED: 'Confirm your identity',
  NO_CONFIRMED_EMAIL: 'Email confirmation',
  PROFILE_INFO_INCOMPLETE: 'Complete your profile',
};
