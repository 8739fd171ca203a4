import { createSelector } from '@reduxjs/toolkit';
import { EPhoneConfirmation } from '@/_services/user/records';
import type { RootState } from '@/app/state';
import { EVerificationDocumentCategory, EVerificationTypes } from './records';

export const getVerificationData = (state: RootState) => state.profileVerification.verification.data;
export const getVerificationStatus = (state: RootState) => state.profileVerification.verification.status;
export const getVerificationByType = (type?: EVerificationTypes) =>
  createSelector(getVerificationData, (items) => (type ? items.find((item) => item.type === type) : undefined));

const getPhoneItem = getVerificationByType(EVerificationTypes.PHONE);
/** Undefined if the menu has no item for phones: then no number can be added. */
const getAllPhones = createSelector(getPhoneItem, (item) => item && (item.phones ?? []));
export const getVerificationPhones = createSelector(getAllPhones, (phones) =>
  phones?.filter(({ confirmed }) => confirmed !== EPhoneConfirmation.UNCONFIRMED),
);
export const getVerificationFirstUnconfirmedPhone = createSelector(getAllPhones, (phones) =>
  phones?.find(({ confirmed }) => confirmed === EPhoneConfirmation.UNCONFIRMED),
);
export const getVerificationPhoneLimit = (state: RootState) => getPhoneItem(state)?.verified_phones_limit || 1;

/** @public Not used yet. */
export const getVerificationIdentification = createSelector(
  getVerificationByType(EVerificationTypes.IDENTIFICATION),
  (item) => (item?.access_token ? item : null),
);

/** The questions about the source of wealth: a menu item of their own, or a category of the documents. */
export const getVerificationDocumentSourceOfWealth = createSelector(
  getVerificationByType(EVerificationTypes.WEALTH_DECLARATION),
  getVerificationByType(EVerificationTypes.DOCUMENT),
  (item, documents) =>
    item ??
    documents?.submenu?.find(({ category }) => category === EVerificationDocumentCategory.WEALTH_DECLARATION) ??
    null,
);
export const getVerificationWealthDeclaration = (state: RootState) => state.profileVerification.wealthDeclaration;
