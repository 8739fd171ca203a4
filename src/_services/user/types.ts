import type { FieldError } from '@/core/http/serverTexts';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type {
  CasinoLimits,
  CasinoStatus,
  PhoneEntry,
  ReceivedBonus,
  UserInfoStatus,
  UserNotification,
  UserRecord,
  UserStatuses,
} from './records';

export interface LoggedUser extends Omit<UserRecord, 'last_modified_date'> {
  t_nick: string;
  balance: number;
  bonuses: ReceivedBonus[];
  casino_status: CasinoStatus & { starsCount: number };
  casino_limits: CasinoLimits;
  /** The only country allowed for phone numbers, such as "ca", or empty. */
  phone_country_only: string;
  /** The first confirmed phone. */
  confirmedPhones?: PhoneEntry;
}

/** Changed terms that the player has to accept. */
export interface TermsData {
  /** HTML. */
  message: string;
  showAgreeWithTerms: boolean;
  showDataPolicy: boolean;
}

/** Colours that a visitor proposes for the brand. */
export interface CustomColors {
  email: string;
  style: string;
}

export interface UserState {
  user: LoggedUser | false;
  /** The levels of the VIP programme, and the player's own. */
  userStatus: UserStatuses & { status: ERequestStatus };
  terms: TermsData & { status: ERequestStatus };
  notifications: { notifications: UserNotification[]; requestStatus: ERequestStatus };
  checkPasswordRequestStatus: ERequestStatus;
  checkPasswordTokenStatus: ERequestStatus;
  /** Seconds until another recovery e-mail can be requested. */
  passwordRecoverySendDelay: number;
  passwordRecoveryRequestStatus: ERequestStatus;
  passwordRecoveryRequestErrors?: FieldError[];
  setNewPasswordRequestStatus: ERequestStatus;
  newPasswordError?: FieldError[];
  setUserCurrenciesRequestStatus: ERequestStatus;
  setUserActiveCurrencyRequestStatus: ERequestStatus;
  /** How the player's VIP level is calculated. */
  userInfoStatus: UserInfoStatus | null;
  userInfoStatusRequestStatus: ERequestStatus;
}
