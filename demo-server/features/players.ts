/*
 * Registers the sample accounts of the demo: a regular, a newcomer, and a row of players who each
 * meet one obstacle at sign-in or afterwards. Their records come from `playerRecord`, which fills
 * in an unrestricted player and lets the caller's overrides win, so an account states just what
 * differs. The balances come from `wallet`, and several special cases borrow their fields from the
 * shared `requirements`. Obstacles kept in the record travel through the overrides, while those
 * that concern the sign-in itself are handed to `account` beside the record.
 */
import type { Data, Feature, Player } from '../feature';
import { minutesAhead } from '../time';
import { requirements } from './account/requirements';

/**
 * Both rewards are a tenth of the balance, rounded down and capped; the bonus balance doesn't
 * count. A balance of 128,450 would give 12,845 and so ends at the caps of 1,250 and 840, whereas
 * 4 gives 0.4 and thus 0. The caps take effect from balances of 12,500 and 8,400.
 */
export const wallet = (balance: number, bonusbalance = 0) => ({
  balance,
  bonusbalance,
  holdbalance: 0,
  // Small balances, such as those in bitcoin, get a smaller rebate and cashback.
  bet_cashback: Math.min(1_250, Math.floor(balance / 10)),
  cashback_amount: Math.min(840, Math.floor(balance / 10)),
});

/** Returns the record of a player without any restrictions. Amounts are in hundredths of the currency. */
export function playerRecord(overrides: Data = {}): Data {
  // An override replaces the whole set of wallets instead of adding to it. The default wallets are
  // built anew in each call, so records don't share them.
  const currencies = overrides.currencies ?? { EUR: wallet(128_450), USDT: wallet(32_000), BTC: wallet(4) };
  // This currency must have an entry in `currencies`, because its bonus balance is read below and
  // a missing wallet would throw. Wallets without EUR therefore need a `currency` override too.
  const currency = overrides.currency ?? 'EUR';
  // Taken out first because the lists of phones repeat it: overriding `phone` alone also changes
  // the confirmed numbers. An empty string counts as given, since `??` replaces just null and
  // undefined.
  const phone = overrides.phone ?? '+4915112345678';
  // The wallet of the chosen currency is also spread into the top level, so its balance appears
  // both there and under `currencies`. The overrides come last and thus beat the derived fields.
  // They are merged one level deep: an override of `casino_status` has to bring all its fields.
  return {
    _id: 'player-emma',
    email: 'emma@velmora.example',
    hasemail: true,
    can_change_email: false,
    should_confirm_email: false,
    t_nick: 'Emma_L',
    first_name: 'Emma',
    last_name: 'Lindqvist',
    day: '14',
    month: '3',
    year: '1991',
    occupation: 'Designer',
    address_country: 'Germany',
    address_country_iso: 'DE',
    address_city: 'Berlin',
    address_street: 'Kastanienallee 12',
    address_zip: '10435',
    phone,
    phones: [{ phone, confirmed: 'sms' }],
    confirmed_phones: [phone],
    has_confirmed_phone: true,
    personality_confirmed: true,
    lang: 'en',
    tz: minutesAhead() / 60,
    last_geo_ip: { iso: 'DE', tz_offset: minutesAhead() },
    reg_date: '2025-02-11 09:24:00',
    vip_user: false,
    email_filters: { service: false, transactional: false, promo: false },
    unsubscribed: 0,
    currency,
    currencies,
    visible_currencies: Object.keys(currencies),
    game_currency: currency,
    game_currency_chosen: true,
    ...currencies[currency],
    current_bonus_amount: currencies[currency].bonusbalance,
    casino_points: 2_480,
    casino_status: { abs: 2_480, level: 6, left: 520, size: 1_000 },
    bonuses: [],
    casino_limits: { reality_check_period: 15 },
    allow_presents: true,
    has_payin_invoices: true,
    blocked: false,
    freezed: false,
    alert_documents_required: false,
    aml_can_dep_and_play: true,
    need_fill_password: false,
    required_fields: [],
    fill_required_fields: [],
    terms_accepted: true,
    privacypolicy_accepted: true,
    rg_reminder_popup: true,
    cashier_popup: true,
    deposit_limits_popup: true,
    is_two_factor_verification_enabled: false,
    payment_confirmation_enabled: false,
    ...overrides,
  };
}

/** The password of all sample accounts. */
const password = 'Velmora1';

/** Accounts that each demonstrate one special case of signing in. */
const specialPlayers: (Pick<Player, 'title' | 'signInError' | 'unconfirmed' | 'isBlockNotEnforced'> & {
  /**
   * Also yields the login, the id, the nickname and the first name, so it must be unique in this
   * list and fit into an e-mail address.
   */
  name: string;
  /**
   * Applied after the fields derived from the name, which is how Lena ends up with an empty
   * nickname. If it is absent, the spread adds nothing.
   */
  record?: Data;
})[] = [
  { name: 'Mia', title: 'two-factor code', record: { is_two_factor_verification_enabled: true } },
  { name: 'Leo', title: 'reCAPTCHA is demanded', signInError: 'recaptcha' },
  { name: 'Ida', title: 'must confirm the e-mail by code', unconfirmed: 'emailCode' },
  { name: 'Tom', title: 'must confirm the e-mail by link', unconfirmed: 'emailLink' },
  { name: 'Pia', title: 'must confirm the phone by code', unconfirmed: 'phoneCode' },
  { name: 'Max', title: 'too many attempts', signInError: 'tooManyAttempts' },
  { name: 'Eva', title: 'forgot the password, is sent to recover it', signInError: 'passwordForgotten' },
  { name: 'Otto', title: 'blocked', record: { blocked: true } },
  {
    name: 'Lena',
    title: 'has yet to fill in nickname and currency',
    record: { t_nick: '', required_fields: ['t_nick', 'currency'], fill_required_fields: ['t_nick', 'currency'] },
  },
  {
    name: 'Nora',
    title: 'has yet to give an e-mail address and the birthday',
    record: {
      email: '',
      hasemail: false,
      required_fields: ['email', 'day', 'month', 'year'],
      fill_required_fields: ['email', 'day', 'month', 'year'],
    },
  },
  {
    name: 'Jan',
    title: 'has yet to give a phone number',
    record: {
      ...{ phone: '', phones: [], confirmed_phones: [], has_confirmed_phone: false },
      ...{ required_fields: ['phone'], fill_required_fields: ['phone'] },
    },
  },
  {
    name: 'Rosa',
    title: 'has a reminder to accept, and a notice at the cashier',
    record: { ...requirements.reminder.record, ...requirements.depositLimits.record },
  },
  { name: 'Hugo', title: 'has new terms to accept', record: requirements.terms.record },
  { name: 'Greta', title: 'has a new privacy policy to accept', record: requirements.privacyPolicy.record },
  { name: 'Vera', title: 'must set a new password', record: requirements.password.record },
  { name: 'Karl', title: 'must send documents', record: requirements.documents.record },
  { name: 'Olga', title: 'will be frozen for want of documents', record: requirements.comingFreeze.record },
  { name: 'Ella', title: 'is frozen', record: requirements.freeze.record },
  { name: 'Emil', title: 'must declare the source of wealth', record: requirements.wealth.record },
  { name: 'Finn', title: 'has yet to choose a game currency', record: requirements.gameCurrency.record },
  { name: 'Paul', title: 'may confirm the e-mail address', record: requirements.emailReminder.record },
  { name: 'Kurt', title: 'blocked, but let in by the server', record: { blocked: true }, isBlockNotEnforced: true },
];

export const players: Feature = ({ account }) => {
  // The wallets are those of the default record except for the bonus of 2,500 in EUR. The other
  // two are repeated because the override replaces the set.
  account({
    login: 'emma@velmora.example',
    password,
    title: 'Emma, a regular with three wallets',
    record: playerRecord({ currencies: { EUR: wallet(128_450, 2_500), USDT: wallet(32_000), BTC: wallet(4) } }),
  });
  // The gaps in the birthday and address are empty strings, and `required_fields` keeps its empty
  // default, so the record doesn't demand them. With a balance of 0, rebate and cashback are 0 as
  // well.
  account({
    login: 'noah@velmora.example',
    password,
    title: 'Noah, new here and yet to deposit',
    record: playerRecord({
      _id: 'player-noah',
      email: 'noah@velmora.example',
      can_change_email: true,
      t_nick: 'noah_88',
      first_name: 'Noah',
      last_name: '',
      ...{ day: '', month: '', year: '' },
      ...{ address_country: '', address_country_iso: '', address_city: '', address_street: '', address_zip: '' },
      phone: '+4915112345600',
      currencies: { EUR: wallet(0) },
      casino_points: 0,
      casino_status: { abs: 0, level: 0, left: 100, size: 100 },
      has_payin_invoices: false,
      personality_confirmed: false,
    }),
  });
  // What remains after taking out the name, title and record are the sign-in restrictions, which
  // belong to the account and not to the player's record.
  for (const [index, { name, title, record, ...restrictions }] of specialPlayers.entries()) {
    const login = `${name.toLowerCase()}@velmora.example`;
    // The index keeps the phone numbers apart: Mia, at index 0, gets the ending 10, and Kurt, at
    // index 21, gets 31. Inserting an entry shifts the numbers of those after it. The login stays
    // as derived even if the record overrides the e-mail address, as it does for Nora.
    account({
      login,
      password,
      title: `${name}, ${title}`,
      ...restrictions,
      record: playerRecord({
        _id: `player-${name.toLowerCase()}`,
        email: login,
        t_nick: name,
        first_name: name,
        phone: `+49151123456${10 + index}`,
        ...record,
      }),
    });
  }
};
