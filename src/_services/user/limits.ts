/*
 * Defines the actions that replace the player's limits or change some of them. Both are marked for
 * reapplying, so an older response that arrives later doesn't undo them.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { CasinoLimits } from './records';

export const updateUserLimitsAction = defineAction(
  '@limits/UPDATE_USER_LIMITS',
  (limits: CasinoLimits) => ({
    limits,
  }),
  { reapplyAfterOlderResponses: true },
);

export const updateUserLimitsFieldsAction = defineAction(
  '@limits/UPDATE_USER_LIMITS_FIELDS',
  (fields: Partial<CasinoLimits>) => ({ fields }),
  { reapplyAfterOlderResponses: true },
);
