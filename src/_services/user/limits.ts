import type { ELimitsActionTypes } from '@/_services/responsible-gaming/actions';
import type { CasinoLimits } from '@/_services/responsible-gaming/types';
import { defineChange } from '@/core/redux/defineAction';

// The player's record

export const updateUserLimitsAction = defineChange(
  '@limits/UPDATE_USER_LIMITS' satisfies `${ELimitsActionTypes.UPDATE_USER_LIMITS}`,
  (limits: CasinoLimits) => ({ limits }),
);

export const updateUserLimitsFieldsAction = defineChange(
  '@limits/UPDATE_USER_LIMITS_FIELDS' satisfies `${ELimitsActionTypes.UPDATE_USER_LIMITS_FIELDS}`,
  (fields: Partial<CasinoLimits>) => ({ fields }),
);
