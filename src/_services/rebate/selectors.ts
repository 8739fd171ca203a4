/*
 * Reads from the store whether the rebate can be collected now.
 */
import type { RootState } from '@/app/state';

export const getRebateAvailableSelector = (state: RootState) => state.rebate.available;
