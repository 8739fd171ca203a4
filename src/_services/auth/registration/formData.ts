import { getGlobalRecord } from '@/core/global/globalRecord';
import { formFields } from './formFields';
import type { RegistrationField } from './types';

type Fields = Record<string, unknown>;

// The server's field names, in the order in which they are sent. All others follow.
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
  ...formFields,
];

const REQUIRED_FIELDS_KEYS = [
  ...COMMON_KEYS,
  'occupation',
  'year',
  'terms_accepted',
  'pep_hio_restriction_accepted',
  'cpf',
  'curp',
  ...formFields,
];

interface Registration {
  type?: string;
  partner?: string | null;
  isUsernameDisabled?: boolean;
}

/** Converts the form of a signed-in player to the request's fields. */
export function createRequiredFieldsData({ terms, pep_hio_restriction, ...values }: Fields) {
  const consents = { terms_accepted: terms, pep_hio_restriction_accepted: pep_hio_restriction };
  return pickFields({ ...toServerFields(values), ...consents }, REQUIRED_FIELDS_KEYS);
}

/** Converts the values of all registration steps to the request's fields. */
export function createRegistrationData(
  answers: Record<string, RegistrationField>,
  { type, partner, isUsernameDisabled }: Registration,
) {
  const typed = Object.fromEntries(Object.entries(answers).map(([name, { value }]) => [name, value]));
  const data = { ...toServerFields(typed), auth_type: type, partner };
  return pickFields(data, isUsernameDisabled ? REGISTRATION_KEYS.filter((key) => key !== 't_nick') : REGISTRATION_KEYS);
}

/** Returns the named fields that have a value, in the order of the names. */
export const pickFields = (fields: Fields, names: readonly string[]): Fields =>
  Object.fromEntries(names.filter((name) => isGiven(fields[name])).map((name) => [name, fields[name]]));

const isGiven = (value: unknown) => value !== undefined && value !== null;

/** Converts form values to the server's fields. A date becomes three fields, a country two. */
const toServerFields = (values: Fields): Fields =>
  Object.assign(
    {},
    ...Object.entries(values).map(
      ([name, value]) => (isGiven(value) && converters[name]?.(String(value))) || { [name]: value },
    ),
  );

const converters: Record<string, ((text: string) => Fields) | undefined> = {
  dateOfBirth: (date) => {
    const [day, month, year] = date.replace(/[^\d/]/g, '').split('/');
    return { day, month, year };
  },
  phone: (phone) => ({ phone: phone.replace(/[^\d+]/g, '') }),
  address_country: toCountry,
  address_country_iso: toCountry,
};

function toCountry(code: string): Fields {
  const country = getGlobalRecord()?.COUNTRIES_DATA.find((one) => one.code === code);
  return { address_country_iso: code, address_country: country?.name };
}
