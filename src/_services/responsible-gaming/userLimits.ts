import { defineChange } from '@/core/redux/defineAction';
import type { ELimitsActionTypes } from './actions';
import type { CasinoLimits } from './types';

// These change the player's record, which the first page has. It needs nothing else of the limits.

const types: {
  all: `${ELimitsActionTypes.UPDATE_USER_LIMITS}`;
  some: `${ELimitsActionTypes.UPDATE_USER_LIMITS_FIELDS}`;
} = {
  all: '@limits/UPDATE_USER_LIMITS',
  some: '@limits/UPDATE_USER_LIMITS_FIELDS',
};

export const updateUserLimitsAction = defineChange(types.all, (limits: CasinoLimits) => ({ limits }));
export const updateUserLimitsFieldsAction = defineChange(types.some, (fields: Partial<CasinoLimits>) => ({ fields }));
