import type { FieldError } from '@/core/http/serverTexts';
import type { ByLang } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CasinoLimits } from './limits';

/** What the player owns in one currency. Amounts are in hundredths of the currency's unit. */
export interface Wallet {
  balance?: number;
  bonusbalance?: number;
  holdbalance?: number;
  bet_cashback?: number;
  cashback_amount?: number;
}

/** How far the player has come in the loyalty programme. */
export interface CasinoStatus {
  /** Points collected so far. */
  abs?: number;
  level?: number;
  left?: number;
  size?: number;
}

/** How a phone number was confirmed. */
export enum EPhoneConfirmation {
  UNCONFIRMED = 'unconfirmed',
  SMS = 'sms',
  OPERATOR = 'operator',
}

export interface PhoneEntry {
  phone: string;
  confirmed?: EPhoneConfirmation;
}

/** What the app reads of a bonus that the player wagers. */
export interface RunningBonus {
  /** It is the one being wagered now. */
  active: boolean;
  /** UTC. */
  date: string;
  /** Hours. */
  ttl: number;
  /** When the bonus expires, in milliseconds. */
  timestamp_till_end?: number;
}

/** The player as the server describes them. It sends more keys than the app reads, and they stay in the record. */
export interface UserRecord extends Wallet {
  _id: string;

  email?: string;
  hasemail?: boolean;
  can_change_email?: boolean;
  should_confirm_email?: boolean;
  confirm_alert?: boolean;

  t_nick?: string;
  first_name?: string;
  last_name?: string;
  /** Numbers, or texts of numbers; the month is from 1. */
  day?: string | number;
  month?: string | number;
  year?: string | number;
  occupation?: string;

  address_country?: string;
  address_country_iso?: string;
  address_city?: string;
  address_street?: string;
  address_building?: string;
  address_zip?: string;

  phone?: string;
  phones?: PhoneEntry[];
  confirmed_phones?: string[];
  has_confirmed_phone?: boolean;
  personality_confirmed?: boolean;
  phone_country_only?: string;

  lang?: string;
  /** Offset from UTC: up to 16 in hours, above that in minutes. */
  tz?: number;
  last_geo_ip?: { tz_offset?: number };

  reg_date?: string;
  vip_user?: boolean;
  registration_form?: string;
  /** True keeps this kind of e-mails away. */
  email_filters?: { service?: boolean; transactional?: boolean; promo?: boolean; promo_disabled?: boolean };
  unsubscribed?: number;

  currency?: string;
  currencies?: Record<string, Wallet>;
  visible_currencies?: string[];
  game_currency?: string;
  game_currency_chosen?: boolean;

  /** The wagering event writes it as text. */
  current_bonus_amount?: number | string;
  casino_points?: number;
  casino_status?: CasinoStatus;
  bonuses?: RunningBonus[];
  allow_presents?: boolean;
  has_payin_invoices?: boolean;
  payout_limits?: object;
  casino_limits?: CasinoLimits;

  blocked?: boolean;
  freezed?: boolean;
  freezed_after?: string | false;
  alert_documents_required?: boolean;
  aml_can_dep_and_play?: boolean;

  need_fill_password?: boolean;
  required_fields?: string[];
  fill_required_fields?: string[];

  terms_accepted?: boolean;
  privacypolicy_accepted?: boolean;
  wealth_declaration?: string;
  rg_reminder_popup?: boolean;
  cashier_popup?: boolean;
  deposit_limits_popup?: boolean;

  is_two_factor_verification_enabled?: boolean;
  payment_confirmation_enabled?: boolean;

  last_modified_date?: unknown;
}

/** The signed-in player, with what the app works out from the server's record. */
export interface LoggedUser extends Omit<UserRecord, 'last_modified_date'> {
  t_nick: string;
  balance: number;
  bonuses: RunningBonus[];
  casino_status: CasinoStatus & { starsCount: number };
  casino_limits: CasinoLimits;
  phone_country_only: string;
  /** The first phone that counts as confirmed. */
  confirmedPhones?: PhoneEntry;
}

/** The realtime channel's news of one wallet and of the loyalty points. */
export interface UserBalance extends Wallet {
  currency?: string;
  cpoints?: number;
  level?: number;
  left?: number;
  size?: number;
  /** Of the rebate. */
  bet_cashback_available?: number | null;
  /** Of a running game. */
  game_session?: string;
  net_position?: number;
}

/** One level of the VIP programme. */
export interface VipStatus {
  slug: string;
  name: ByLang<string>;
  active_icon_id?: string;
  /** The colour token of its name. */
  color?: string;
  /** On the way through the level, at so many percent of it. */
  gifts?: { percent: number }[];
  benefits?: {
    rebate?: { percent?: number; period?: string | number };
    cashback?: { percent?: number; wager?: number; period?: string | number };
  };
}

/** Where the player stands in the VIP programme. */
export interface UserStatus {
  status?: VipStatus;
  /** What the player has bet towards the next level, and what it takes, in hundredths of `currency`. */
  amount?: number;
  target_amount?: number;
  currency?: string;
}

export interface CurrentUserStatus {
  current?: UserStatus;
}

export interface UserStatuses extends CurrentUserStatus {
  statuses?: VipStatus[];
}

/** The VIP programme's own record of the player: the bets that count, in hundredths of `currency`. */
export interface UserInfoStatus {
  months_counters?: { month: string; value: number }[];
  best_months?: number;
  current_month?: number;
  currency?: string;
  history?: { date: string; level_name: string; type?: string }[];
}

/** What a player has to accept since the terms changed. */
export interface TermsData {
  /** HTML. */
  message: string;
  showAgreeWithTerms: boolean;
  showDataPolicy: boolean;
}

export interface UserNotification {
  _id: string;
  name: string;
  text: ByLang<string>;
  button_text: ByLang<string>;
  button_url?: string;
  /** Where the button leads in the app. */
  m_button_url?: string;
  viewed?: boolean;
  keep_active?: boolean;
  /** UTC, "2024-03-05 13:05:00". */
  created?: string;
  /** Milliseconds from now until the event that is announced. */
  event_unixtime?: number;
  event?: { type?: string };
}

/** The colours that somebody has put together for the brand, and where to answer. */
export interface CustomColors {
  email: string;
  style: string;
}

export interface UserState {
  user: LoggedUser | false;
  userStatus: UserStatuses & { status: ERequestStatus };
  terms: TermsData & { status: ERequestStatus };
  notifications: { notifications: UserNotification[]; requestStatus: ERequestStatus };
  checkPasswordRequestStatus: ERequestStatus;
  checkPasswordTokenStatus: ERequestStatus;
  /** Seconds to wait before another recovery e-mail may be asked for. */
  passwordRecoverySendDelay: number;
  passwordRecoveryRequestStatus: ERequestStatus;
  passwordRecoveryRequestErrors?: FieldError[];
  setNewPasswordRequestStatus: ERequestStatus;
  newPasswordError?: FieldError[];
  setUserCurrenciesRequestStatus: ERequestStatus;
  setUserActiveCurrencyRequestStatus: ERequestStatus;
  userInfoStatus: UserInfoStatus | null;
  userInfoStatusRequestStatus: ERequestStatus;
}
