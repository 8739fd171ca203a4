import {
  asSent,
  byKey,
  flag,
  list,
  nullable,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
} from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** What the player owns in one currency. */
const walletFields = {
  balance: optional(number()),
  bonusbalance: optional(number()),
  holdbalance: optional(number()),
  bet_cashback: optional(number()),
  cashback_amount: optional(number()),
};
export const wallet = record(walletFields);
export type Wallet = Read<typeof wallet>;

/** How a phone number was confirmed. */
export enum EPhoneConfirmation {
  UNCONFIRMED = 'unconfirmed',
  SMS = 'sms',
  OPERATOR = 'operator',
}

export const phoneEntry = record({ phone: text(), confirmed: optional(text<EPhoneConfirmation>()) });
export type PhoneEntry = Read<typeof phoneEntry>;

export enum ELimitNames {
  daily = 'daily',
  weekly = 'weekly',
  monthly = 'monthly',
}

export const amountLimit = record({ interval: text<ELimitNames>(), amount: number() });
export type AmountLimit = Read<typeof amountLimit>;

/** A change that waits for its cool-off. */
const pendingLimit = record({ value: amountLimit, due_date: text() });

/** The player's limits, kept in the player's record. Dates are in UTC, "2024-03-05 13:05:00". */
export const casinoLimits = record({
  pause_my_play: optional(flag()),
  pause_my_play_until_date: optional(text()),
  pause_my_play_cool_off_date: optional(text()),
  cash_spend_limit: optional(amountLimit),
  spend_limit: optional(amountLimit),
  deposit_limit: optional(amountLimit),
  pending: optional(record({ cash_spend_limit: optional(pendingLimit), spend_limit: optional(pendingLimit) })),
  /** Minutes; 0 is off. */
  reality_check_period: optional(number()),
  taking_break_until: optional(text()),
  self_excluded_until: optional(text()),
  self_excluded_promo: optional(flag()),
});
export type CasinoLimits = Read<typeof casinoLimits>;

/** What the app reads of a bonus that the player wagers. */
export const runningBonus = record({
  /** It is the one being wagered now. */
  active: flag(),
  /** UTC. */
  date: text(),
  /** Hours. */
  ttl: number(),
});
export type RunningBonus = Read<typeof runningBonus> & {
  /** When the bonus expires, in milliseconds. */
  timestamp_till_end?: number;
};

/** How far the player has come in the loyalty programme; `abs` are the points collected so far. */
const casinoStatusFields = {
  level: optional(number()),
  left: optional(number()),
  size: optional(number()),
};
export const casinoStatus = record({ abs: optional(number()), ...casinoStatusFields });
export type CasinoStatus = Read<typeof casinoStatus>;

export const userFields = {
  email: optional(text()),
  hasemail: optional(flag()),
  can_change_email: optional(flag()),
  should_confirm_email: optional(flag()),
  confirm_alert: optional(flag()),

  t_nick: optional(text()),
  first_name: optional(text()),
  last_name: optional(text()),
  day: optional(number()),
  /** From 1. */
  month: optional(number()),
  year: optional(number()),
  occupation: optional(text()),

  address_country: optional(text()),
  address_country_iso: optional(text()),
  address_city: optional(text()),
  address_street: optional(text()),
  address_building: optional(text()),
  address_zip: optional(text()),

  phone: optional(text()),
  phones: optional(list(phoneEntry)),
  confirmed_phones: optional(list(text())),
  has_confirmed_phone: optional(flag()),
  personality_confirmed: optional(flag()),
  phone_country_only: optional(text()),

  lang: optional(text()),
  /** Offset from UTC: up to 16 in hours, above that in minutes. */
  tz: optional(number()),
  last_geo_ip: optional(record({ tz_offset: optional(number()) })),

  reg_date: optional(text()),
  vip_user: optional(flag()),
  registration_form: optional(text()),
  /** True keeps this kind of e-mails away. */
  email_filters: optional(
    record({
      service: optional(flag()),
      transactional: optional(flag()),
      promo: optional(flag()),
      promo_disabled: optional(flag()),
    }),
  ),
  unsubscribed: optional(number()),

  ...walletFields,
  currency: optional(text()),
  currencies: optional(byKey(wallet)),
  visible_currencies: optional(list(text())),
  game_currency: optional(text()),
  /** null: the player has yet to choose. */
  game_currency_chosen: nullable(flag()),

  current_bonus_amount: optional(number()),
  casino_points: optional(number()),
  casino_status: optional(casinoStatus),
  bonuses: optional(list(runningBonus)),
  allow_presents: optional(flag()),
  has_payin_invoices: optional(flag()),
  payout_limits: optional(asSent<object>()),
  casino_limits: optional(casinoLimits),

  blocked: optional(flag()),
  freezed: optional(flag()),
  freezed_after: optional(text()),
  alert_documents_required: optional(flag()),
  aml_can_dep_and_play: optional(flag()),

  need_fill_password: optional(flag()),
  required_fields: optional(list(text())),
  fill_required_fields: optional(list(text())),

  terms_accepted: optional(flag()),
  privacypolicy_accepted: optional(flag()),
  wealth_declaration: optional(text()),
  /** null: the player has yet to confirm. */
  rg_reminder_popup: nullable(flag()),
  cashier_popup: optional(flag()),
  deposit_limits_popup: optional(flag()),

  is_two_factor_verification_enabled: optional(flag()),
  payment_confirmation_enabled: optional(flag()),

  last_modified_date: asSent(),
};
/** The player. */
export const userRecord = record({ _id: required(text()), ...userFields });
export type UserRecord = Read<typeof userRecord>;

/** Some fields of the player's record. */
export const userChange = record(userFields);
export type UserChange = Read<typeof userChange>;

const demandFields = record({
  should_confirm_email: optional(flag()),
  /** By a code instead of a link. */
  confirm_by_code: optional(flag()),
  confirm_attempts_limit_reached: optional(flag()),
  user_email: optional(text()),
  can_change_email: optional(flag()),
  user_id: optional(text()),
  mailbox_link: optional(text()),
  should_confirm_phone: optional(flag()),
  user_phone: optional(text()),
});
export type AccountErrors = Read<typeof demandFields> & Record<string, unknown>;

/**
 * What stands in the way of a sign-in: texts by the name of their field, and what the player has to confirm. Texts
 * without a field may come as a list, or alone.
 */
export const accountErrors: Reader<AccountErrors> = (value, name) =>
  demandFields(typeof value === 'string' ? { 0: value } : { ...Object(value) }, name) as AccountErrors;

/** What the server asks to accept since the terms changed. */
export const serverTerms = record({ show_agree_with_terms: flag(), show_data_policy: flag(), message: text() });

const perLang = byKey(text());

/** One level of the VIP programme. */
const vipStatus = record({
  slug: text(),
  name: perLang,
  active_icon_id: optional(text()),
  /** The colour token of its name. */
  color: optional(text()),
  /** On the way through the level, at so many percent of it. */
  gifts: optional(list(record({ percent: number() }))),
  benefits: optional(
    record({
      /** It may be a range. */
      rebate: optional(record({ percent: optional(text()), period: optional(text()) })),
      cashback: optional(record({ percent: optional(number()), wager: optional(number()), period: optional(text()) })),
    }),
  ),
});
export type VipStatus = Read<typeof vipStatus>;

/** Where the player stands in the VIP programme. */
const userStatus = record({
  status: optional(vipStatus),
  /** What the player has bet towards the next level, and what it takes. */
  amount: optional(number()),
  target_amount: optional(number()),
  currency: optional(text()),
});
export type UserStatus = Read<typeof userStatus>;

/** How the player stands now, as an event tells it. */
export const currentUserStatus = record({ current: optional(userStatus) });
export type CurrentUserStatus = Read<typeof currentUserStatus>;

export const userStatuses = record({ current: optional(userStatus), statuses: optional(list(vipStatus)) });
export type UserStatuses = Read<typeof userStatuses>;

/** The VIP programme's own record of the player: the bets that count. */
export const userInfoStatus = record({
  months_counters: optional(list(record({ month: text(), value: number() }))),
  best_months: optional(number()),
  current_month: optional(number()),
  currency: optional(text()),
  history: optional(list(record({ date: text(), level_name: text(), type: optional(text()) }))),
});
export type UserInfoStatus = Read<typeof userInfoStatus>;

export const userNotification = record({
  _id: text(),
  name: text(),
  text: perLang,
  button_text: perLang,
  button_url: optional(text()),
  /** Where the button leads in the app. */
  m_button_url: optional(text()),
  viewed: optional(flag()),
  keep_active: optional(flag()),
  /** UTC, "2024-03-05 13:05:00". */
  created: optional(text()),
  /** Milliseconds from now until the event that is announced. */
  event_unixtime: optional(number()),
  event: optional(record({ type: optional(text()) })),
});
export type UserNotification = Read<typeof userNotification>;

// Events

/** News of one wallet and of the loyalty points. */
export const userBalance = record({
  ...walletFields,
  ...casinoStatusFields,
  currency: optional(text()),
  cpoints: optional(number()),
  /** Of the rebate. null: it hasn't changed. */
  bet_cashback_available: nullable(flag()),
  /** Of a running game. */
  game_session: optional(text()),
  net_position: optional(number()),
});
export type UserBalance = Read<typeof userBalance>;
