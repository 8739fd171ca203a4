/*
 * Checks how form values become the server's fields: their names and order, the split date, the
 * country's name and code, and what is left out.
 */
import { countries } from '@/core/global/countries';
import { G } from '@/core/global/G';
import { createRegistrationData, createRequiredFieldsData } from './formData';

// The conversion looks up country names in this global list, so it has to be filled first.
beforeAll(() => {
  G.COUNTRIES_DATA = countries;
});

const toFields = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));

it('converts the values of all steps to the server’s fields, in its order', () => {
  const typed = {
    terms: true,
    subscribed: false,
    currency: 'EUR',
    address_country_iso: 'CA',
    phone: '+49 (151) 777-888',
    dateOfBirth: '01/02/1990',
    t_nick: 'annabel',
    bonus_code: undefined,
    unknown: 'left out',
  };
  // Comparing entries instead of objects also checks their order. `bonus_code` has no value and
  // `unknown` is in no key list, so both are missing, while `subscribed` is sent although it is
  // false.
  const data = createRegistrationData(toFields(typed), { type: 'phone', partner: 'friends' });
  expect(Object.entries(data)).toEqual([
    ['auth_type', 'phone'],
    ['address_country', 'Canada'],
    ['address_country_iso', 'CA'],
    ['currency', 'EUR'],
    ['day', '01'],
    ['month', '02'],
    ['phone', '+49151777888'],
    ['subscribed', false],
    ['t_nick', 'annabel'],
    ['year', '1990'],
    ['terms', true],
    ['partner', 'friends'],
  ]);
  expect(createRegistrationData(toFields(typed), { isUsernameDisabled: true })).not.toHaveProperty('t_nick');
});

it('uses other field names for the consents of a signed-in player', () => {
  const data = createRequiredFieldsData({ terms: true, address_country: 'DE', dateOfBirth: '05/03/1990' });
  expect(data).toEqual({
    address_country: 'Germany',
    address_country_iso: 'DE',
    day: '05',
    month: '03',
    year: '1990',
    terms_accepted: true,
  });
});
