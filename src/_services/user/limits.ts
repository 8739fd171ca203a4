import { defineChange } from '@/core/redux/defineAction';
import type { CasinoLimits } from './records';

export const updateUserLimitsAction = defineChange('@limits/UPDATE_USER_LIMITS', (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = defineChange(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
