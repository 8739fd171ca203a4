import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';
import { EPhoneConfirmation, EVerificationDocumentCategory, EVerificationTypes } from './types';

// The menu of all that can be verified
export const getVerificationData = (state: RootState) => state.profileVerification.verification.data;
export const getVerificationStatus = (state: RootState) => state.profileVerification.verification.status;
export const getVerificationByType = (type?: EVerificationTypes) =>
  createSelector(getVerificationData, (items) => (type ? items.find((item) => item.type === type) : undefined));

const getPhoneItem = getVerificationByType(EVerificationTypes.PHONE);
/** Nothing while the menu has no place for them. */
const getPhones = createSelector(
  getPhoneItem,
  // The server may send a phone number as a number.
  (item) => item && (item.phones ?? []).map((entry) => ({ ...entry, phone: String(entry.phone ?? '') })),
);
export const getVerificationPhones = createSelector(getPhones, (phones) =>
  phones?.filter(({ confirmed }) => confirmed !== EPhoneConfirmation.UNCONFIRMED),
);
export const getVerificationFirstUnconfirmedPhone = createSelector(getPhones, (phones) =>
  phones?.find(({ confirmed }) => confirmed === EPhoneConfirmation.UNCONFIRMED),
);
export const getVerificationPhoneLimit = (state: RootState) => getPhoneItem(state)?.verified_phones_limit || 1;

/** @public */
export const getVerificationIdentification = createSelector(
  getVerificationByType(EVerificationTypes.IDENTIFICATION),
  (item) => (item?.access_token ? item : null),
);

// The declaration of wealth: what it asks, and what the player has answered
export const getVerificationDocumentSourceOfWealth = createSelector(
  getVerificationByType(EVerificationTypes.WEALTH_DECLARATION),
  getVerificationByType(EVerificationTypes.DOCUMENT),
  (item, documents) =>
    item ??
    documents?.submenu?.find(({ category }) => category === EVerificationDocumentCategory.WEALTH_DECLARATION) ??
    null,
);
export const getVerificationWealthDeclaration = (state: RootState) => state.profileVerification.wealthDeclaration;

// The phone whose code is awaited
export const getVerificationPhoneIsValid = (state: RootState) => state.profileVerification.phoneIsValid.data;
export const getVerificationPhoneStatus = (state: RootState) => state.profileVerification.phoneIsValid.status;
export const getVerificationPhoneLabel = (state: RootState) => state.profileVerification.phoneIsValid.labelType;
export const getVerificationPhoneSendDelay = (state: RootState) => state.profileVerification.phoneIsValid.sendDelay;
export const getVerificationPhoneLastOtpCall = (state: RootState) => state.profileVerification.phoneIsValid.lastOtpCall;
export const getVerificationPhoneCallAllowed = (state: RootState) => state.profileVerification.phoneIsValid.callAllowed;
export const getVerificationPhoneValidateStatus = (state: RootState) =>
  state.profileVerification.phoneIsValid.statusServerValidate;
export const getVerificationPhoneErrors = (state: RootState) => state.profileVerification.phoneIsValid.errors;

// Its code
export const getVerificationSmsCodeStatus = (state: RootState) => state.profileVerification.verificationSms.status;
export const getVerificationSmsCodeErrors = (state: RootState) => state.profileVerification.verificationSms.errors;
export const getVerificationSmsCodeMaxAttempts = (state: RootState) =>
  state.profileVerification.verificationSms.maxAttempts;
