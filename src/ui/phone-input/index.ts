export { CountryList } from './countryList';
export { PhoneInput } from './PhoneInput';
export { toInternational } from './usePhoneNumber';
export { ValidatedPhoneInput } from './ValidatedPhoneInput';
