/*
 * Read the terminal's data, undefined until loaded, and its request status.
 */
import type { RootState } from '@/app/state';

export const getKestrixDataSelect = (state: RootState) => state.kestrix.kestrixData;
export const getKestrixDataStatusSelect = (state: RootState) => state.kestrix.requestStatus;
