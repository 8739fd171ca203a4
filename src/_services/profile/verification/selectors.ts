import { createSelector } from 'reselect';
import { EPhoneConfirmation } from '@/_services/user/records';
import type { RootState } from '@/app/state';
import { EVerificationDocumentCategory, EVerificationTypes } from './records';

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
