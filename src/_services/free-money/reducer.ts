import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { FreeMoneyState } from './types';

const initialState: FreeMoneyState = {
  freeMoneyWidgets: {},
  freeMoneySlugs: { items: [], requestStatus: ERequestStatus.INIT },
};

// The records carry the player's standings, so they leave with the player.
export const freeMoneyReducer = createReducer(initialState, () => {});
