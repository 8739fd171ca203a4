import { defineReappliedPatch } from '@/core/redux/defineAction';
import type { CasinoLimits } from './records';

export const updateUserLimitsAction = defineReappliedPatch('@limits/UPDATE_USER_LIMITS', (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = defineReappliedPatch(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
