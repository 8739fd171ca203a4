import {
  byKey,
  flag,
  id,
  list,
  nullable,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from '@/core/http/readers';
import { omitEmptyErrors } from '@/core/http/response';
import { casinoStatusFields, walletFields } from './records';

// Records that the first page doesn't need. They are in a separate file to keep the first bundle small.

/** Confirmations that the server requires from the player before it continues. */
const requiredConfirmations = record({
  should_confirm_email: nullable(flag()),
  /** Confirm by code instead of by link. */
  confirm_by_code: optional(flag()),
  confirm_attempts_limit_reached: optional(flag()),
  user_email: optional(text()),
  can_change_email: optional(flag()),
  user_id: optional(id()),
  mailbox_link: optional(text()),
  should_confirm_phone: nullable(flag()),
  user_phone: optional(text()),
});
export type AccountErrors = Read<typeof requiredConfirmations> & Record<string, unknown>;

/** Errors that aren't about a field of the form. They count if the server sends their key, whatever its value. */
const errorKinds = [
  'attempts_exceed',
  'two_factor_verification',
  'wrong_multiple_attempts',
  'go_to_support',
  'should_confirm_email',
  'should_confirm_phone',
];

/**
 * Errors of a sign-in or registration: texts by field name, together with `requiredConfirmations`. The server can also
 * send a string or a list of texts, which become an object with the keys 0, 1 and so on.
 */
export const accountErrors: Reader<AccountErrors> = (value, name) => {
  const sent: object = typeof value === 'string' ? { 0: value } : { ...Object(value) };
  const errors: AccountErrors = requiredConfirmations(sent, name);
  const withTexts = omitEmptyErrors(errors);
  return Object.fromEntries(Object.entries(errors).filter(([key]) => key in withTexts || errorKinds.includes(key)));
};

/** Changed terms that the player has to accept. */
export const serverTerms = record({
  show_agree_with_terms: flag(false),
  show_data_policy: flag(false),
  message: text(''),
});

/** A text in several languages, by language code. */
const perLang = byKey(text());

/** A level of the VIP programme. */
const vipStatus = record({
  slug: text(''),
  name: perLang,
  active_icon_id: optional(text()),
  /** Colour token for the name. */
  color: optional(text()),
  /** Rewards on the way to the next level. `percent` is the progress at which the player gets the reward. */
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
  /** Amount required for the next level. */
  target_amount: optional(number()),
  currency: optional(text()),
});
export type UserStatus = Read<typeof userStatus>;

/** The player's current level, as sent by an event. */
export const currentUserStatus = record({ current: optional(userStatus) });
export type CurrentUserStatus = Read<typeof currentUserStatus>;

/** The player's level, and all levels. */
export const userStatuses = record({ current: optional(userStatus), statuses: optional(list(vipStatus)) });
export type UserStatuses = Read<typeof userStatuses>;

/** How the player's VIP level is calculated: the bets per month, and the history of levels. */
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
  /** Path for the app. `button_url` is for the website, but the app also uses it for sports events. */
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

/** A message from the operator, which opens as a popup. */
export const userPopup = record({
  title: optional(text()),
  text: optional(text()),
  image_id: optional(text()),
  button: optional(record({ text: optional(text()), url: optional(text()) })),
  /** Whether the button's URL opens in the browser. */
  is_external_link: flag(false),
});

/** Changes to one wallet and to the loyalty points, as sent by an event. */
export const userBalance = record({
  ...walletFields,
  ...casinoStatusFields,
  currency: optional(text()),
  cpoints: optional(number()),
  /** Whether a rebate is available. null: unchanged. */
  bet_cashback_available: nullable(flag()),
  /** Set while a game is running. */
  game_session: optional(text()),
  net_position: optional(number()),
});
export type UserBalance = Read<typeof userBalance>;
