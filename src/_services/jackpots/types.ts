import { ERequestStatus } from '@/core/redux/requestStatus';
import type { JackpotEntry, JackpotTotal, JackpotWidgetGroup } from './records';

export interface JackpotsState {
  jackpotTotal?: JackpotTotal;
  /** By jackpot id; absent until the first load. */
  jackpots?: Record<string, JackpotEntry>;
  widgets: JackpotWidgetGroup[];
  /** When the amounts arrived; 0 before the first. */
  since: number;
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
  since: 0,
  requestStatus: ERequestStatus.INIT,
};
