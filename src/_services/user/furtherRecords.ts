import {
  byKey,
  flag,
  list,
  nullable,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from '@/core/http/readers';
import { casinoStatusFields, walletFields } from './records';

// What the first page doesn't need.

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
