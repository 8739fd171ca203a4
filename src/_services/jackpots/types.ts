import { ERequestStatus } from '@/core/redux/requestStatus';
import type { JackpotEntry, JackpotTotal, JackpotWidgetGroup } from './records';

export interface JackpotsState {
  /** Undefined if the server sends no total. Zeros until the first response, while the total's card shows a spinner. */
  jackpotTotal?: JackpotTotal;
  /** Jackpots by id. Undefined until they are loaded. */
  jackpots?: Record<string, JackpotEntry>;
  widgets: JackpotWidgetGroup[];
  /** Time at which the amounts were received, in ms. 0 until they are loaded. */
  receivedAt: number;
  requestStatus: ERequestStatus;
}

export const jackpotsState: JackpotsState = {
  jackpotTotal: {
    currency: undefined,
    currentValue: 0,
    difference: 0,
    filteredValue: 0,
    localValue: 0,
    updated: 0,
  },
  jackpots: undefined,
  widgets: [],
  receivedAt: 0,
  requestStatus: ERequestStatus.INIT,
};
