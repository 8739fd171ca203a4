import { ERequestStatus } from '@/core/redux/requestStatus';

/** Amounts are in hundredths of `currency`. */
export interface JackpotTotal {
  currency?: string;
  currentValue: number;
  /** The growth on every tick. */
  difference: number;
  filteredValue: number;
  localValue: number;
  updated: number;
}

export interface JackpotEntry {
  jackpotCValue: number | string;
  currency: string;
  /** The growth on every tick. */
  value_dif: number | string;
  /** Milliseconds between the ticks. */
  updatePeriod?: number;
}

export interface JackpotWidgetGroup {
  operator: string;
  jackpots: { id: string; name: string; currency: string; amount: number; difference: number }[];
}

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
