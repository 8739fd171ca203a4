import type { IconName } from '@/ui/icon';
import { serverConstToMessage } from '../verification/messages';
import { EStatusVerification, EStatusWealthDeclaration, type EVerificationTypes } from '../verification/records';

export const verificationTypeToUrl: Record<EVerificationTypes, string> = {
  PHONE: 'phone',
  DOCUMENT: 'documents',
  PAYMENT: 'payment-methods',
  ADDRESS: 'proof-of-address',
  AFFORDABILITY: 'affordability',
  IDENTIFICATION: 'identification',
  WEALTH_DECLARATION: 'source-of-wealth',
  ANOTHER_DOCUMENT: 'other-documents',
};

export const verificationCategoryToUrl: Record<string, string> = {
  DRIVER_LICENSE_DOC: 'driving-license',
  PASSPORT_DOC: 'passport',
  NATIONAL_ID: 'national-id',
  AADHAAR: 'aadhaar',
  PAN: 'pan',
  PAYPAL: 'paypal',
  SKRILL: 'skrill',
  NETELLER: 'neteller',
  VISA_MASTERCARD: 'visa-mastercard',
  ALIPAY: 'alipay',
  BAIDUWALLET: 'baiduwallet',
  CASHU: 'cashu',
  IDEBIT: 'idebit',
  // The path is spelt like this.
  INSTADEBIT: 'instabebit',
  WEALTH_DECLARATION: 'source-of-wealth',
};

const icons: Record<EStatusVerification | EStatusWealthDeclaration, IconName> = {
  [EStatusVerification.ACCEPT]: 'checkmark-success',
  [EStatusVerification.WAIT]: 'pending',
  [EStatusVerification.CANCEL]: 'checkmark-error',
  [EStatusVerification.EMPTY]: 'checkmark-verify',
  [EStatusWealthDeclaration.REQUIRED]: 'checkmark-error',
  [EStatusWealthDeclaration.SHOW_NOT_MANDATORY]: 'checkmark-error',
  [EStatusWealthDeclaration.NOT_YET]: 'checkmark-verify',
  [EStatusWealthDeclaration.SUBMITTED]: 'checkmark-success',
};

/** The key comes from the server, so inherited keys such as "constructor" are ignored. */
const lookUp = <Value>(table: Record<string, Value>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/** Whether the app supports the type. */
export const isTypeExists = (type: string) => Object.hasOwn(verificationTypeToUrl, type);

export const getTitleByType = (type: string) => lookUp<string>(serverConstToMessage(), type);
export const getCategoryByType = (category: string) => getTitleByType(category) || category;
export const getIconFromStatus = (status: string) => lookUp(icons, status);

export const getUrlByType = (base: string, type: EVerificationTypes) => `${base}/${verificationTypeToUrl[type]}`;
export const getUrlByCategory = (base: string, category: string) =>
  `${base}/${lookUp(verificationCategoryToUrl, category) || category}`;
