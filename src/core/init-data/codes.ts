/** Some of the site's languages; init data lists them all. The codes are the platform's: not all are ISO codes. */
export enum ELanguage {
  EN = 'en',
  JA = 'ja',
  RU = 'ru',
  HI = 'hi',
  UK = 'uk',
  EN_IN = 'en-in',
  ZH = 'zh',
  NZ = 'nz',
  CA = 'ca',
  BR = 'br',
  KO = 'ko',
  EN_INT = 'en-int',
}

export enum ECurrency {
  BTC = 'BTC',
  GBP = 'GBP',
  EUR = 'EUR',
  JPY = 'JPY',
  USD = 'USD',
  UAH = 'UAH',
  ETH = 'ETH',
  USDT = 'USDT',
  INR = 'INR',
  NZD = 'NZD',
  CAD = 'CAD',
}

/** @public Not used yet. */
export enum ECountry {
  UK = 'United Kingdom',
}

/** @public Not used yet. */
export enum ECountryShort {
  LV = 'LV',
}
