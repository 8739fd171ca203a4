/** A card or wallet by its beginning and its end, where it is long. */
export const parsePaymentDetails = (purse = '') =>
  purse.length > 13 ? `${purse.slice(0, 6)}…${purse.slice(-4)}` : purse;
