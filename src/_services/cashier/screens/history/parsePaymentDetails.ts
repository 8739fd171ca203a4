/** Shortens a long card or wallet number to its beginning and end. */
export const parsePaymentDetails = (purse = '') =>
  purse.length > 13 ? `${purse.slice(0, 6)}…${purse.slice(-4)}` : purse;
