import type { Call, Data } from '../../feature';
import { socialNetworks } from '../account/socialNetworks';
import { currencies } from '../site/currencies';

const steps = (...lists: string[][]) => lists.map((names) => names.map((name) => ({ name })));

const person = ['first_name', 'last_name', 'date_of_birth'];
const home = ['address_country_iso', 'address_city', 'address_street', 'address_zip', 'terms', 'subscribed'];

/** What the registration page is made of. */
export const registrationForm = ({ t }: Call): Data => ({
  form: {
    email: steps(['email', 'password', 'currency', 'bonus_code'], ['t_nick', ...person], home),
    phone: steps(['phone', 'password', 'currency', 'bonus_code'], ['t_nick', ...person], home),
  },
  form_priority: 'email',
  currency_preset: 'EUR',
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
