export { CountryList } from './countryList';
export { PhoneInput } from './PhoneInput';
export { ValidatedPhoneInput } from './ValidatedPhoneInput';
