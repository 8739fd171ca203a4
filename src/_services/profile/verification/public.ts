// What the platform names and no screen uses yet. The first page loads the other types, so these stand apart.

/** As the server counts them. */
export enum EGender {
  UNSET,
  MALE,
  FEMALE,
}

/** The categories of a payment method's documents. */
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
