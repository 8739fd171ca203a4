/*
 * Describes the registration form as data: for each way to register, by email or phone, a list of
 * steps with their fields, plus the currencies, networks and banner shown with it. Both ways
 * differ only in the first field.
 */
import type { Call, Data } from '../../feature';
import { socialNetworks } from '../account/socialNetworks';
import { currencies } from '../site/currencies';

/**
 * Turns each list of names into one step: ['terms', 'subscribed'] becomes [{ name: 'terms' }, {
 * name: 'subscribed' }]. The order of lists and names is kept.
 */
const steps = (...lists: string[][]) => lists.map((names) => names.map((name) => ({ name })));

const person = ['first_name', 'last_name', 'date_of_birth'];
const home = ['address_country_iso', 'address_city', 'address_street', 'address_zip'];
/**
 * Kept apart from the address fields, so that the declaration for Ontario can go between them.
 */
const consents = ['terms', 'subscribed'];

/** Describes the registration form. Ontario requires an additional declaration, and has its own currency. */
export const registrationForm = ({ t }: Call, isOntario: boolean): Data => ({
  form: Object.fromEntries(
    ['email', 'phone'].map((contact) => [
      contact,
      steps(
        [contact, 'password', 'currency', 'bonus_code'],
        ['t_nick', ...person],
        isOntario ? [...home, 'pep_hio_restriction', ...consents] : [...home, ...consents],
      ),
    ]),
  ),
  form_priority: 'email',
  currency_preset: isOntario ? undefined : 'EUR',
  CURRENCY_LIST: currencies.map(({ code }) => code),
  geo_phone_codes: [],
  suggested_email_domains: ['gmail.com', 'outlook.com', 'icloud.com', 'gmx.de', 'yahoo.com', 'velmora.example'],
  is_social_reg: true,
  social_auth_networks: socialNetworks,
  banner: 'banner-welcome.webp',
  banner_title: t('Welcome gifts for you!'),
  description: [
    { title: '200%', subtitle: t('on your first deposit') },
    { title: t('200 free spins'), subtitle: t('across 10 days') },
    { title: '', subtitle: '' },
  ],
  banner_background: 'gradient-2',
});
