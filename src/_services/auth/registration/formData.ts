/*
 * Turns the values of the forms into the flat object that the server accepts. Both builders first
 * call `toServerFields`, which converts or splits some values, and then `pickFields`, which sets
 * the order and drops unknown names and missing values. The registration adds its type and
 * partner, while the form for missing details renames the consents.
 */
import { G } from '@/core/global/G';
import type { RegistrationField } from './types';

type Fields = Record<string, unknown>;

// Fields that the server accepts, in the order in which they are sent. `year` and others aren't among the common
// keys, because their places differ between the registration and the form for missing details.

const COMMON_KEYS = [
  'address_building',
  'address_city',
  'address_country',
  'address_country_iso',
  'address_street',
  'address_zip',
  'bonus_code',
  'captcha',
  'captcha_type',
  'currency',
  'day',
  'email',
  'first_name',
  'last_name',
  'month',
  'password',
  'phone',
  'subscribed',
  't_nick',
];

const REGISTRATION_KEYS = [
  'auth_type',
  ...COMMON_KEYS,
  'year',
  'occupation',
  'cpf',
  'curp',
  'pep_hio_restriction',
  'terms',
  'partner',
];

const REQUIRED_FIELDS_FORM_KEYS = [
  ...COMMON_KEYS,
  'occupation',
  'year',
  'terms_accepted',
  'pep_hio_restriction_accepted',
  'cpf',
  'curp',
];

interface Registration {
  type?: string;
  partner?: string | null;
  isUsernameDisabled?: boolean;
}

export function createRequiredFieldsData({ terms, pep_hio_restriction, ...values }: Fields) {
  const consents = { terms_accepted: terms, pep_hio_restriction_accepted: pep_hio_restriction };
  return pickFields({ ...toServerFields(values), ...consents }, REQUIRED_FIELDS_FORM_KEYS);
}

export function createRegistrationData(
  formValues: Record<string, RegistrationField>,
  { type, partner, isUsernameDisabled }: Registration,
) {
  const values = Object.fromEntries(Object.entries(formValues).map(([name, { value }]) => [name, value]));
  const data = { ...toServerFields(values), auth_type: type, partner };
  return pickFields(data, isUsernameDisabled ? REGISTRATION_KEYS.filter((key) => key !== 't_nick') : REGISTRATION_KEYS);
}

/**
 * The order of `names` becomes the order of the result. False, 0 and empty texts are kept.
 */
export const pickFields = (fields: Fields, names: readonly string[]): Fields =>
  Object.fromEntries(names.filter((name) => hasValue(fields[name])).map((name) => [name, fields[name]]));

const hasValue = (value: unknown) => value !== undefined && value !== null;

function toServerFields(values: Fields) {
  const fields: Fields = {};
  for (const [name, value] of Object.entries(values)) {
    // A missing value skips its converter, because `String(undefined)` would become the country
    // code "undefined".
    const convert = hasValue(value) ? converters[name] : undefined;
    Object.assign(fields, convert ? convert(String(value)) : { [name]: value });
  }
  return fields;
}

const converters: Record<string, ((text: string) => Fields) | undefined> = {
  dateOfBirth: (date) => {
    // "01/02/1990" gives day "01", month "02" and year "1990". Without slashes, month and year are
    // undefined, and `pickFields` drops them.
    const [day, month, year] = date.replace(/[^\d/]/g, '').split('/');
    return { day, month, year };
  },
  phone: (phone) => ({ phone: phone.replace(/[^\d+]/g, '') }),
  address_country: toCountryFields,
  address_country_iso: toCountryFields,
};

/**
 * Either country field contains a code and yields both fields: "DE" becomes `DE` and `Germany`.
 * For an unknown code only the code is sent.
 */
function toCountryFields(code: string): Fields {
  const name = G.COUNTRIES_DATA.find((country) => country.code === code)?.name;
  return { address_country_iso: code, address_country: name };
}
