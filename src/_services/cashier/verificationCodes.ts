import i18n from 'i18next';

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

/** Returns the path of the page for a verification. */
export const getUrl = (code = '') => urls[code] ?? '/account/profile';

/** Texts by code. Read by getters, so that they follow the current language. */
type Texts = Partial<Record<string, string>>;

/** Entries of the payout hint's checklist. */
export const ERROR_TITLES: Texts = {
  get NO_CONFIRMED_PHONES() {
    return i18n.t('Phone number');
  },
  get UNCONFIRMED_PURSES() {
    return i18n.t('Payment method');
  },
  get PERSONALITY_NOT_CONFIRMED() {
    return i18n.t('Identity');
  },
  get NO_CONFIRMED_EMAIL() {
    return i18n.t('Email');
  },
  get PROFILE_INFO_INCOMPLETE() {
    return i18n.t('Profile completion');
  },
};

/** Entries of the modal that lists the missing verifications. */
export const UNAPPROVED_REASONS: Texts = {
  get NO_CONFIRMED_PHONES() {
    return i18n.t('Phone number verification');
  },
  get UNCONFIRMED_PURSES() {
    // The modal adds the names of the payment methods.
    return i18n.t('Payment method verification for');
  },
  get PERSONALITY_NOT_CONFIRMED() {
    return i18n.t('Confirm your identity');
  },
  get NO_CONFIRMED_EMAIL() {
    return i18n.t('Email confirmation');
  },
  get PROFILE_INFO_INCOMPLETE() {
    return i18n.t('Complete your profile');
  },
};
