import i18n from 'i18next';
import type { RegisterOptions } from 'react-hook-form';
import type { RegistrationTranslations } from '../../messages';
import {
  constructorFormFields,
  type FieldEntry,
  type FieldSources,
  filterConstructorForm,
  getCustomProps,
} from './constructorFormFields';

beforeAll(() => i18n.init({ lng: 'en', nsSeparator: false, keySeparator: false }));

const sources: FieldSources = {
  isSignedIn: false,
  texts: new Proxy(
    { termsLabel: () => '' },
    {
      get: (texts, name) => Reflect.get(texts, name) ?? name,
    },
  ) as unknown as RegistrationTranslations,
  backendCheck: () => async () => true,
  countries: [],
  currencyList: [],
  allowedAge: 18,
  isOntario: false,
  translate: (text) => text,
};

/** Returns the field's first validation error for a value. */
async function messageOf(name: string, value: string, more: Partial<FieldSources & { email: string }> = {}) {
  const [entry] = constructorFormFields(name, { ...sources, ...more }) as [FieldEntry];
  const { validateOptions } = entry.opts as unknown as { validateOptions: RegisterOptions };
  for (const check of Object.values(validateOptions.validate ?? {})) {
    const result = await check(value, { email: more.email });
    if (result !== true) return result;
  }
}

it.each([
  ['t_nick', 'abc', {}, /Need more than/],
  ['t_nick', 'abcdefghijklm', {}, /Need less than/],
  ['t_nick', 'ab cd', {}, /No spaces/],
  ['t_nick', 'åbcd', {}, /latin/],
  ['t_nick', 'abc#', {}, /No special symbols/],
  ['t_nick', '    ', {}, /can not be empty/],
  ['t_nick', 'annabel', {}, undefined],
  ['first_name', 'R2', {}, /No special symbols and digits/],
  ['password', 'ann@gmail.com1', { email: 'ann@gmail.com1' }, /passwordValidationError/],
  ['password', 'Sunflower8', { email: 'ann@gmail.com' }, undefined],
  ['address_zip', '10115', {}, undefined],
  ['address_zip', 'K1A0B1', { isOntario: true }, /Postcode is not valid/],
  ['address_zip', 'K1A 0B1', { isOntario: true }, undefined],
])('validates %s "%s" with %j: %s', async (name, value, more, message) => {
  const actual = await messageOf(name, value, more);
  if (message) expect(actual).toMatch(message);
  else expect(actual).toBeUndefined();
});

it('creates the fields of each step, and omits unknown ones', () => {
  const steps = [[{ name: 'email' }, { name: 'shoe_size' }, { name: 'date_of_birth' }], [{ name: 'constructor' }]];
  const names = (isSignedIn: boolean) =>
    filterConstructorForm(steps, { ...sources, isSignedIn }).map((fields) => fields.map(({ opts }) => opts.name));
  expect(names(false)).toEqual([['email', 'email-suggestion', 'dateOfBirth'], []]);
  expect(names(true)).toEqual([['email', 'dateOfBirth'], []]);
});

it('limits phone numbers to the server’s countries', () => {
  expect(getCustomProps({ geo_phone_codes: ['DE', 'AT'] })).toEqual({ onlyCountries: ['de', 'at'] });
  expect(getCustomProps({ geo_phone_codes: [] })).toEqual({});
});
