import { ERequestStatus } from '@/core/redux/requestStatus';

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
