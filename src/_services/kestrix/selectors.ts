import type { RootState } from '@/app/reducers';

export const getKestrixDataSelect = (state: RootState) => state.kestrix.kestrixData;
export const getKestrixDataStatusSelect = (state: RootState) => state.kestrix.requestStatus;
