import type { FieldError } from '@/core/http/serverTexts';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { UserInfoStatus, UserNotification, UserStatuses } from './furtherRecords';
import type { CasinoLimits, CasinoStatus, PhoneEntry, RunningBonus, UserRecord } from './records';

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

/** What a player has to accept since the terms changed. */
export interface TermsData {
  /** HTML. */
  message: string;
  showAgreeWithTerms: boolean;
  showDataPolicy: boolean;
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
