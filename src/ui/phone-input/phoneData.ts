// What is too large to load before someone needs it: the rules of all countries' numbers, and their flags.
export * as flags from 'country-flag-icons/string/3x2';
export { findCountry, formatNumber, readNumber, showWholeNumber } from './phoneNumber';
