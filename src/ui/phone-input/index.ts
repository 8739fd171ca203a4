export { CountryList, type PhoneCountry } from './countryList';
export { PhoneInput, type PhoneInputProps } from './PhoneInput';
export { ValidatedPhoneInput, type ValidatedPhoneInputProps } from './ValidatedPhoneInput';
