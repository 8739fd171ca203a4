// Types that no screen uses yet. In a file of their own, so that the first bundle doesn't contain them.

/** Gender, by its number on the server. */
export enum EGender {
  UNSET,
  MALE,
  FEMALE,
}

/** Document categories of payment methods. */
export enum EVerificationPaymentCategory {
  VISA_MASTERCARD = 'VISA_MASTERCARD',
  SKRILL = 'SKRILL',
  NETELLER = 'NETELLER',
  PAYPAL = 'PAYPAL',
  ALIPAY = 'ALIPAY',
  BAIDUWALLET = 'BAIDUWALLET',
  CASHU = 'CASHU',
  IDEBIT = 'IDEBIT',
  INSTADEBIT = 'INSTADEBIT',
}
