// Large data that is loaded on demand: the number formats of all countries, and their flags.
export * as flags from 'country-flag-icons/string/3x2';
export {
  dropOldCode,
  findCountry,
  formatCompleteNumber,
  formatNumber,
  readLocalOrForeignNumber,
  readNumber,
} from './phoneNumber';
