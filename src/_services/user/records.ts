import {
  byKey,
  escapedText,
  flag,
  id,
  list,
  nullable,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  unchecked,
} from '@/core/http/readers';
import { omitEmptyErrors } from '@/core/http/response';

// Amounts are in hundredths of the currency unit.

const walletFields = {
  balance: optional(number()),
  bonusbalance: optional(number()),
  holdbalance: optional(number()),
  bet_cashback: optional(number()),
  cashback_amount: optional(number()),
};
export const wallet = record(walletFields);

export enum EPhoneConfirmation {
  UNCONFIRMED = 'unconfirmed',
  SMS = 'sms',
  OPERATOR = 'operator',
}

export const phoneEntry = record({ phone: text(''), confirmed: optional(text<EPhoneConfirmation>()) });
export type PhoneEntry = Read<typeof phoneEntry>;

export enum ELimitNames {
  daily = 'daily',
  weekly = 'weekly',
  monthly = 'monthly',
}

export const amountLimit = record({ interval: text<ELimitNames>(''), amount: number(0) });
export type AmountLimit = Read<typeof amountLimit>;

/** A change that takes effect after a cool-off period. */
const pendingLimit = record({ value: required(amountLimit), due_date: text('') });

/** Dates are in UTC, such as "2024-03-05 13:05:00". */
export const casinoLimits = record({
  pause_my_play: optional(flag()),
  pause_my_play_until_date: optional(text()),
  pause_my_play_cool_off_date: optional(text()),
  /** The deposit limit that the player can set. */
  cash_spend_limit: optional(amountLimit),
  spend_limit: optional(amountLimit),
  /** Only used to find out which limit has declined a payment. */
  deposit_limit: optional(amountLimit),
  pending: optional(record({ cash_spend_limit: optional(pendingLimit), spend_limit: optional(pendingLimit) })),
  /** In minutes; 0 turns it off. */
  reality_check_period: optional(number()),
  taking_break_until: optional(text()),
  self_excluded_until: optional(text()),
  self_excluded_promo: optional(flag()),
});
export type CasinoLimits = Read<typeof casinoLimits>;

export const receivedBonus = record({
  /** Whether the bonus is being wagered now. */
  active: flag(false),
  /** UTC. */
  date: text(''),
  /** In hours. */
  ttl: number(0),
});
export type ReceivedBonus = Read<typeof receivedBonus> & {
  /** Expiry time, in ms. */
  timestamp_till_end?: number;
};

/** Progress in the loyalty programme. */
const casinoStatusFields = {
  level: optional(number()),
  /** Points still missing for the next level, which takes `size` points. */
  left: optional(number()),
  size: optional(number()),
};
export const casinoStatus = record({
  /** Number of points collected. */
  abs: optional(number()),
  ...casinoStatusFields,
});
export type CasinoStatus = Read<typeof casinoStatus>;

export const userFields = {
  email: optional(escapedText()),
  hasemail: optional(flag()),
  can_change_email: optional(flag()),
  should_confirm_email: optional(flag()),
  confirm_alert: optional(flag()),

  t_nick: optional(escapedText()),
  first_name: optional(escapedText()),
  last_name: optional(escapedText()),
  day: optional(number()),
  /** Starts at 1. */
  month: optional(number()),
  year: optional(number()),
  occupation: optional(escapedText()),

  address_country: optional(escapedText()),
  address_country_iso: optional(text()),
  address_city: optional(escapedText()),
  address_street: optional(escapedText()),
  address_building: optional(escapedText()),
  address_zip: optional(escapedText()),

  phone: optional(text()),
  phones: optional(list(phoneEntry)),
  confirmed_phones: optional(list(text())),
  has_confirmed_phone: optional(flag()),
  personality_confirmed: optional(flag()),
  phone_country_only: optional(text()),

  lang: optional(text()),
  /** Offset from UTC. Values from -16 to 16 are hours, all others are minutes. */
  tz: optional(number()),
  last_geo_ip: optional(record({ tz_offset: optional(number()) })),

  reg_date: optional(text()),
  vip_user: optional(flag()),
  registration_form: optional(text()),
  /** True unsubscribes from this kind of e-mail. */
  email_filters: optional(
    record({
      service: optional(flag()),
      transactional: optional(flag()),
      promo: optional(flag()),
      /** The player can't change `promo`. */
      promo_disabled: optional(flag()),
    }),
  ),
  /** 0 or 1. Any other value: the player can't change the subscriptions. */
  unsubscribed: optional(number()),

  ...walletFields,
  currency: optional(text()),
  currencies: optional(byKey(wallet)),
  visible_currencies: optional(list(text())),
  game_currency: optional(text()),
  /** false or null: not chosen yet. */
  game_currency_chosen: nullable(flag()),

  current_bonus_amount: optional(number()),
  casino_points: optional(number()),
  casino_status: optional(casinoStatus),
  bonuses: optional(list(receivedBonus)),
  allow_presents: optional(flag()),
  has_payin_invoices: optional(flag()),
  payout_limits: unchecked(),
  casino_limits: optional(casinoLimits),

  blocked: optional(flag()),
  freezed: optional(flag()),
  freezed_after: optional(text()),
  alert_documents_required: optional(flag()),
  aml_can_dep_and_play: optional(flag()),

  need_fill_password: optional(flag()),
  /** Names of the account details that must not be empty. */
  required_fields: optional(list(text())),
  /** Names of the account details that the player still has to enter. */
  fill_required_fields: optional(list(text())),

  terms_accepted: optional(flag()),
  privacypolicy_accepted: optional(flag()),
  wealth_declaration: optional(text()),
  /** Whether the player has accepted the reminder. false or null: not yet. */
  rg_reminder_popup: nullable(flag()),
  cashier_popup: optional(flag()),
  deposit_limits_popup: optional(flag()),

  is_two_factor_verification_enabled: optional(flag()),
  payment_confirmation_enabled: optional(flag()),

  last_modified_date: unchecked(),
};
export const userRecord = record({ _id: required(id()), ...userFields });
export type UserRecord = Read<typeof userRecord>;

export const userChange = record(userFields);
export type UserChange = Read<typeof userChange>;

const knownErrors = record({
  should_confirm_email: nullable(flag()),
  confirm_by_code: optional(flag()),
  confirm_attempts_limit_reached: optional(flag()),
  user_email: optional(escapedText()),
  can_change_email: optional(flag()),
  user_id: optional(id()),
  mailbox_link: optional(text()),
  should_confirm_phone: nullable(flag()),
  user_phone: optional(text()),
});
export type AccountErrors = Read<typeof knownErrors> & Record<string, unknown>;

/** Errors that count if the server sends their key, whatever its value. */
const errorKinds = [
  'attempts_exceed',
  'two_factor_verification',
  'wrong_multiple_attempts',
  'go_to_support',
  'should_confirm_email',
  'should_confirm_phone',
];

/**
 * Errors by field name, without empty ones (except `errorKinds`). The server may also send a single text or a list of
 * texts.
 */
export const accountErrors: Reader<AccountErrors> = (value, name) => {
  const sent: object = typeof value === 'string' ? { 0: value } : { ...Object(value) };
  const errors: AccountErrors = knownErrors(sent, name);
  const withTexts = omitEmptyErrors(errors);
  return Object.fromEntries(Object.entries(errors).filter(([key]) => key in withTexts || errorKinds.includes(key)));
};

export const serverTerms = record({
  show_agree_with_terms: flag(false),
  show_data_policy: flag(false),
  message: text(''),
});

const perLang = byKey(text());

/** A level of the VIP programme. */
const vipStatus = record({
  slug: text(''),
  name: perLang,
  active_icon_id: optional(text()),
  color: optional(text()),
  /** The player gets a gift at `percent` of the way to the next level. */
  gifts: optional(list(record({ percent: number(0) }))),
  benefits: optional(
    record({
      /** Both percentages are texts, because they can be ranges. */
      rebate: optional(record({ percent: optional(text()), period: optional(text()) })),
      cashback: optional(record({ percent: optional(text()), wager: optional(number()), period: optional(text()) })),
    }),
  ),
});
export type VipStatus = Read<typeof vipStatus>;

/** The player's level in the VIP programme. */
const userStatus = record({
  status: optional(vipStatus),
  /** Amount of the player's bets towards the next level. */
  amount: optional(number()),
  target_amount: optional(number()),
  currency: optional(text()),
});
export type UserStatus = Read<typeof userStatus>;

export const currentUserStatus = record({ current: optional(userStatus) });
export type CurrentUserStatus = Read<typeof currentUserStatus>;

export const userStatuses = record({ current: optional(userStatus), statuses: optional(list(vipStatus)) });
export type UserStatuses = Read<typeof userStatuses>;

/** How the player's VIP level is calculated. */
export const userInfoStatus = record({
  months_counters: optional(list(record({ month: text(''), value: number(0) }))),
  /** Sum of the two best months. */
  best_months: optional(number()),
  current_month: optional(number()),
  currency: optional(text()),
  history: optional(list(record({ date: text(''), level_name: text(''), type: optional(text()) }))),
});
export type UserInfoStatus = Read<typeof userInfoStatus>;

export const userNotification = record({
  _id: id(),
  name: text(''),
  text: perLang,
  button_text: perLang,
  button_url: optional(text()),
  /** Path for the app. */
  m_button_url: optional(text()),
  viewed: optional(flag()),
  keep_active: optional(flag()),
  /** UTC, "2024-03-05 13:05:00". */
  created: optional(text()),
  /** Despite its name, the time until the announced event, in ms. */
  event_unixtime: optional(number()),
  event: optional(record({ type: optional(text()) })),
});
export type UserNotification = Read<typeof userNotification>;

export const userPopup = record({
  title: optional(text()),
  text: optional(text()),
  image_id: optional(text()),
  button: optional(record({ text: optional(text()), url: optional(text()) })),
  is_external_link: flag(false),
});

/** Changes to one wallet and to the loyalty points. */
export const userBalance = record({
  ...walletFields,
  ...casinoStatusFields,
  currency: optional(text()),
  cpoints: optional(number()),
  /** Whether a rebate is available. null: unchanged. */
  bet_cashback_available: nullable(flag()),
  game_session: optional(text()),
  net_position: optional(number()),
});
export type UserBalance = Read<typeof userBalance>;
