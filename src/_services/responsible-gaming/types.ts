import { ERequestStatus } from '@/core/redux/requestStatus';

export interface AmountLimit {
  interval: 'daily' | 'weekly' | 'monthly';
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

export enum ERealityCheckState {
  /** The games stand still until the player has answered. */
  STOP = 'stop',
  START = 'start',
  RESUME = 'resume',
  EXIT = 'exit',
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
