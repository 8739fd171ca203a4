import { definePatch } from '@/core/redux/defineAction';
import type { CasinoLimits } from './records';

export const updateUserLimitsAction = definePatch('@limits/UPDATE_USER_LIMITS', (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = definePatch(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
