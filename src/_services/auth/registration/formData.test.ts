import { countries } from '@/core/global/countries';
import { G } from '@/core/global/G';
import { createRegistrationData, createRequiredFieldsData } from './formData';

beforeAll(() => {
  G.COUNTRIES_DATA = countries;
});

const answers = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }]));

it('sends what was typed on all steps, in the server’s own fields and order', () => {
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
  const data = createRegistrationData(answers(typed), { type: 'phone', partner: 'friends' });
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
  expect(createRegistrationData(answers(typed), { isUsernameDisabled: true })).not.toHaveProperty('t_nick');
});

it('sends a signed-in player’s consents under their own names', () => {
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
