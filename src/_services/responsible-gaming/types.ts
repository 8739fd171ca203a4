import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface LimitData {
  key: string;
  value: unknown;
  /** Confirms the pending value after its cool-off period. */
  confirmed?: boolean;
}

/** Dates formatted as "2024-03-05 13:05:00". */
export interface NetDepositPeriod {
  date_from: string;
  date_to: string;
}

export enum ERealityCheckState {
  /** Games are paused until the player answers. */
  STOP = 'stop',
  /** Unused: the checks start with `RESUME`. */
  START = 'start',
  RESUME = 'resume',
  EXIT = 'exit',
}

export interface GameSession {
  session: Id;
  ext_id: Id;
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
    /** Interval between two checks, in ms. 0 for no checks. */
    period: number;
    /** Play time in the next check's message, in ms. */
    playTime: number;
    state?: ERealityCheckState;
  };
}

export const profileLimitsState: ProfileLimitsState = {
  limitsRequestStatus: ERequestStatus.INIT,
  netDeposit: { amount: undefined, requestStatus: ERequestStatus.INIT, error: '' },
  realityCheck: { period: 0, playTime: 0, state: undefined },
};
