import { defineChange } from '@/core/redux/defineAction';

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

export const updateUserLimitsAction = defineChange('@limits/UPDATE_USER_LIMITS', (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = defineChange(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
