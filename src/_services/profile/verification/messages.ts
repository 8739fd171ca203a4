import i18n from 'i18next';

/** Titles of verification types and their categories, keyed by their names on the server. */
export const serverConstToMessage = () => ({
  PHONE: i18n.t('Phone'),
  DOCUMENT: i18n.t('Documents'),
  PAYMENT: i18n.t('Payment Methods'),
  ADDRESS: i18n.t('Proof of address'),
  AFFORDABILITY: i18n.t('Source of funds'),
  IDENTIFICATION: i18n.t('Identification'),
  ANOTHER_DOCUMENT: i18n.t('Other Documents'),
  NATIONAL_ID: i18n.t('National id'),
  DRIVER_LICENSE_DOC: i18n.t('Driving licence'),
  PASSPORT_DOC: i18n.t('Passport'),
  PAN: i18n.t('PAN card'),
  AADHAAR: i18n.t('Aadhaar card'),
  WEALTH_DECLARATION: i18n.t('Source of Wealth Declaration'),
  PAYPAL: i18n.t('PayPal'),
  SKRILL: i18n.t('Skrill'),
  NETELLER: i18n.t('Neteller'),
  VISA_MASTERCARD: i18n.t('Visa/Mastercard'),
  ALIPAY: i18n.t('Alipay'),
  BAIDUWALLET: i18n.t('BaiduWallet'),
  CASHU: i18n.t('CashU'),
  IDEBIT: i18n.t('iDebit'),
  INSTADEBIT: i18n.t('INSTADEBIT'),
});
