import type { LoggedUser } from '@/_services/user/types';
import { getMissingFields, isAccountComplete } from './missingFields';

const player = { email: 'ann@velmora.example', day: 1, month: 2, t_nick: '' } as Partial<LoggedUser> as LoggedUser;

it.each<[Partial<LoggedUser>, string[]]>([
  // A date's parts are one field; a password is asked for only when the server says so.
  [{ required_fields: ['email', 'day', 'month', 'year', 'password'], fill_required_fields: ['year'] }, ['dateOfBirth']],
  [{ required_fields: ['password'], fill_required_fields: ['password'] }, ['password']],
  // A redirect to the form implies that it has fields.
  [{ required_fields: ['t_nick'], fill_required_fields: [] }, ['t_nick']],
  [{ fill_required_fields: ['dateOfBirth'], year: 1990 }, ['dateOfBirth']],
  [{ required_fields: ['terms', 'email'] }, ['terms']],
  // The record has only the country's name.
  [{ required_fields: ['address_country_iso'] }, ['address_country']],
  [{ fill_required_fields: ['address_country_iso', 'address_country'] }, ['address_country']],
  [{ required_fields: ['address_country_iso'], address_country: 'Germany' }, []],
  [{ required_fields: ['shoe_size'], fill_required_fields: ['shoe_size'] }, []],
  [{}, []],
])('%j', (record, fields) => {
  expect(getMissingFields({ ...player, ...record })).toEqual(fields);
});

it('ignores consents that were given when it checks whether the account is complete', () => {
  const record = { ...player, required_fields: ['email', 'terms'] };
  expect(isAccountComplete({ ...record, terms_accepted: true })).toBe(true);
  expect(isAccountComplete({ ...record, terms_accepted: true, fill_required_fields: ['terms'] })).toBe(false);
  expect(isAccountComplete({ ...record, terms_accepted: true, email: '' })).toBe(false);
});
