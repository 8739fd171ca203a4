import { ERequestStatus } from '@/core/redux/requestStatus';

export enum ELimitNames {
  daily = 'daily',
  weekly = 'weekly',
  monthly = 'monthly',
}

export interface AmountLimit {
  interval: ELimitNames;
  /** In hundredths of the currency's unit. */
  amount: number;
}

/** A change that waits for its cool-off. */
export interface PendingLimit {
  value: unknown;
  /** UTC, "2024-03-05 13:05:00", as all dates of this file. */
  due_date: string;
}

/** The player's limits, kept in the player's record as the server sends them. */
export interface CasinoLimits {
  pause_my_play?: boolean;
  pause_my_play_until_date?: string;
  pause_my_play_cool_off_date?: string;
  cash_spend_limit?: AmountLimit;
  spend_limit?: AmountLimit;
  deposit_limit?: AmountLimit;
  /** By the key of the limit. */
  pending?: Record<string, PendingLimit>;
  /** Minutes; 0 is off. */
  reality_check_period?: number;
  taking_break_until?: string;
  self_excluded_until?: string;
  self_excluded_promo?: boolean;
}

/** A change as the server takes it. */
export interface LimitData {
  key: string;
  value: unknown;
  /** The pending value, once its cool-off is over. */
  confirmed?: boolean;
}

/** Both "2024-03-05 13:05:00". */
export interface NetDepositPeriod {
  date_from: string;
  date_to: string;
}

export enum ERealityCheckState {
  /** The games stand still until the player has answered. */
  STOP = 'stop',
  START = 'start',
  RESUME = 'resume',
  EXIT = 'exit',
}

/** What the server has counted since the last check. Amounts are in whole units of the player's currency. */
export interface RealityCheckData {
  /** In minutes. */
  play_time?: number;
  wins_sum?: number;
  bets_sum?: number;
  /** What the player counted in when the check came. */
  currency?: string;
}

/** An open game, as the reality check names it to the server. */
export interface GameSession {
  session: string;
  ext_id: string;
}

export interface ProfileLimitsState {
  limitsRequestStatus: ERequestStatus;
  netDeposit: {
    /** In hundredths of the player's currency. */
    amount?: number;
    requestStatus: ERequestStatus;
    error: string;
  };
  realityCheck: {
    /** Milliseconds between two checks in the game opened last. */
    period: number;
    state?: ERealityCheckState;
  };
}

export const profileLimitsState: ProfileLimitsState = {
  limitsRequestStatus: ERequestStatus.INIT,
  netDeposit: { amount: undefined, requestStatus: ERequestStatus.INIT, error: '' },
  realityCheck: { period: 0, state: undefined },
};
