import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { SeoState } from './types';

const initialState: SeoState = {
  SEOData: null,
  SEOGameData: { data: {}, requestStatus: ERequestStatus.INIT },
};

export const seoReducer = createReducer(initialState, () => {});
