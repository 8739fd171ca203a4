/*
 * Collects the texts of the profile pages, with one hook for each page or component. A hook gets
 * `t` from `useTranslation` and returns the translated texts under names that the components use.
 * As they are hooks, they must be called while a component renders, and each call builds a new
 * object, so the result shouldn't serve as a dependency of an effect. Equal texts in different
 * hooks share one translation.
 */
import { useTranslation } from '@/core/language/useTranslation';

// Each text is also the key of its translations, so even spelling mistakes must stay.

export { useFillRequiredFieldsTranslationMessages } from './info/fillRequiredFieldsMessages';
export { useVerificationTranslationMessages } from './verification/documentMessages';
export { useVerificationPhoneMessages } from './verification/phoneMessages';
export { verificationUploadMessages } from './verification/uploadMessages';

/**
 * Upper and lower case count in a key, so 'confirmed' and 'Confirmed' would be two different
 * texts.
 */
export function useAccountInfoPageTranslationMessages() {
  const { t } = useTranslation();
  return {
    profile: t('Profile'),
    email: t('Email'),
    nickname: t('Nickname'),
    firstName: t('First name'),
    surname: t('Surname'),
    birthDate: t('Birth date'),
    country: t('Country'),
    city: t('City'),
    address: t('Address'),
    postCode: t('Post Code'),
    mobilePhoneLabel: t('Mobile number'),
    emailConfirmed: t('confirmed'),
    emailUnconfirmed: t('unconfirmed'),
    resentConfirmation: t('resent confirmation link'),
  };
}

/**
 * Five of these texts, such as 'Email' and 'City', also appear in
 * `useAccountInfoPageTranslationMessages`, so a new translation changes both places. 'Zip code'
 * and 'Post Code' are separate keys and are translated independently.
 */
export function useUserFieldsTranslationMessages() {
  const { t } = useTranslation();
  return {
    placeholderAddressZip: t('Zip code'),
    placeholderAddressStreetAddress: t('Street address'),
    placeholderAddressStreet: t('Street'),
    placeholderAddressBuilding: t('Building'),
    placeholderAddressCountry: t('Country'),
    placeholderAddressCity: t('City'),
    placeholderEmail: t('Email'),
    placeholderFirstName: t('First name'),
    placeholderSurname: t('Surname'),
  };
}

/**
 * Names and texts can differ: `activate` shows 'Collect'. To find where a text on the screen comes
 * from, search for the text and not for the name.
 */
export function useBalancePageTranslationMessages() {
  const { t } = useTranslation();
  return {
    balance: t('Balance'),
    cashBalance: t('Cash Balance'),
    bonusBalance: t('Bonus Balance'),
    hold: t('Hold'),
    cashback: t('Cashback'),
    rebate: t('Rebate'),
    pendingWithdrawals: t('Pending withdrawals'),
    paymentMethod: t('Payment Method'),
    amount: t('Amount'),
    action: t('Action'),
    activate: t('Collect'),
  };
}

/**
 * The long hint contains a typographic apostrophe. Typing a straight one instead would make
 * another key, which no longer finds the translation. `repeatPassword` shows 'Confirm Password'.
 */
export function useSecurityPageTranslationMessages() {
  const { t } = useTranslation();
  return {
    twoFactorAuthorization: t('Two-factor authorization'),
    twoFactorAuthorizationHint: t('Use Google 2-step verification app for extra security.'),
    confirmationByEmail: t('New payment system confirmation by email.'),
    confirmationByEmailHint: t(
      'Enable this feature to protect your funds. When you request a withdrawal to the new payment method, we’ll send a link to your email to confirm this action.',
    ),
    authorizationHistory: t('Login History'),
    date: t('Date and Time'),
    browser: t('Browser'),
    location: t('Location/IP'),
    changePassword: t('Change password'),
    oldPassword: t('Old password'),
    newPassword: t('New password'),
    repeatPassword: t('Confirm Password'),
    repeatPasswordError: t('Passwords do not match'),
    requiredError: t('This field are required'),
  };
}

/**
 * The names start with both `TFAModal` and `TFAModel`, so copy them exactly. The question about
 * disabling and the warning about scammers are two keys, and each must make sense when translated
 * alone. The number in 'Must be 6 characters' is part of the key, so another length needs a new
 * text and new translations.
 */
export function useTwoFAModalTranslationMessages() {
  const { t } = useTranslation();
  return {
    twoFactorAuthorization: t('Two-factor authorization'),
    disableTwoFactorAuthorization: t('Disable two-factor authorization'),
    TFAModalButtonText: t('Install the Google Authenticator app on your mobile device'),
    TFAModalScanText: t(
      'Scan this QR code with Google Authenticator or copy the code below the QR code, and paste it into the application field.',
    ),
    TFAModelConfirmText: t('Enter the code obtained in the Google Authenticator application in this line'),
    cancel: t('Cancel'),
    ok: t('OK'),
    getStarted: t('Get Started'),
    TFAModelEnabledText: t('You have enabled two-factor authentication!'),
    TFAModelDisabledText: t('You have disabled two-factor authentication!'),
    disableTFASureText: t('Are you sure you want to disable two-factor authentication?'),
    scammersWarningText: t('So your account will be less protected from scammers.'),
    authenticatorCodeError: t('Must be 6 characters'),
  };
}

/**
 * Shared by the privacy form and its parts. `EmailSubscription` passes the whole result to
 * `getGroups` and puts a colon after each group title, so those titles end without one.
 * `anonHintText` follows a number, as in '38 symbols left', so translations must fit after it. The
 * labels of the short form and of two fixed names for calls aren't here: those components call `t`
 * themselves.
 */
export function usePrivacyPageTranslationMessages() {
  const { t } = useTranslation();
  return {
    emailSubscriptionTitle: t('Email subscription'),
    serviceEmailsTitle: t('Sign up and password reset mails'),
    transactionalTitle: t('Transactional mails. Stay in touch with your balance'),
    transactionalDeposit: t('Deposits'),
    transactionalDepositHint: t('Get notified when your deposit has been added to your balance'),
    transactionalWithdrawals: t('Withdrawals'),
    transactionalWithdrawalsHint: t(
      'Get notified when your withdrawal has been processed or if there is an any kind of issue with it',
    ),
    transactionalCashback: t('Cashback/rebate'),
    transactionalCashbackHint: t('An e-mail will be send to you when you have a casback or rebate available to claim'),
    tournamentsTitle: t('Tournaments and contests. Use every chance to win'),
    tournamentsNewRounds: t('New rounds'),
    tournamentsNewRoundsHint: t('You’ll get an email whenever a new tournament or contest rounds start'),
    tournamentsWinners: t('Winners'),
    tournamentsWinnersHint: t('Get notified when the winners are announced'),
    promoTitle: t('Promo newsletters. All our awesome offers come in promo mails'),
    promoFreeSpins: t('Free spins only'),
    promoDepositBonuses: t('Deposit bonuses'),
    promoNoDepositBonuses: t('No-deposit bonuses'),
    promoInfoDigest: t('Info digest (news, announces)'),
    anonymitySettingsTitle: t('Anonymity settings'),
    anonymitySettingsDescription: t('If we occasionally call you, how should we introduce ourselves ?'),
    saveButtonText: t('Save Changes'),
    smsSubscription: t('SMS subscription'),
    smsNoConfirmedPhones: t('There are no confirmed phones'),
    inputPlaceholder: t('Type your option'),
    anonHintText: t('symbols left'),
  };
}

/**
 * Returns an object even for a single text, so it is used like the other hooks.
 */
export function useDatePickerTranslationMessages() {
  const { t } = useTranslation();
  return { datePickerPlaceholder: t('Enter date') };
}

/**
 * All three texts also occur in other hooks: the first two on the balance page, the last one on
 * the security page and in the history of games.
 */
export function useHistoryTransactionsTranslationMessages() {
  const { t } = useTranslation();
  return {
    paymentMethod: t('Payment Method'),
    amount: t('Amount'),
    dateAndTime: t('Date and Time'),
  };
}

/**
 * `dateAndTime` has the same key as in the history of transactions, so both show the same heading.
 */
export function useHistoryGamesTranslationMessages() {
  const { t } = useTranslation();
  return {
    game: t('Game'),
    bet: t('Bet'),
    result: t('Result'),
    dateAndTime: t('Date and Time'),
  };
}

/**
 * Uses the key 'Date', unlike the other two history hooks with their 'Date and Time'.
 */
export function useHistoryNotificationMessages() {
  const { t } = useTranslation();
  return { description: t('Description'), date: t('Date') };
}

/**
 * The file types and the limit of 5mb are only words here. If the rules for uploads change, this
 * text needs a new key, and with it new translations. The name `fileToBig` is spelt this way for
 * its users, too.
 */
export function useDragAndDropTranslationMessages() {
  const { t } = useTranslation();
  return {
    getPicture: t('Upload your document or take a picture with your camera'),
    placeholder: t('JPEG, PNG or PDF files up to 5mb'),
    fileToBig: t('File exceed limit'),
    previewDisabled: t('Sorry, preview is not available'),
  };
}
