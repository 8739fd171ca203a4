import { definePatchAction } from '@/core/redux/defineAction';
import type { CasinoLimits } from './records';

export const updateUserLimitsAction = definePatchAction('@limits/UPDATE_USER_LIMITS', (limits: CasinoLimits) => ({
  limits,
}));

export const updateUserLimitsFieldsAction = definePatchAction(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
