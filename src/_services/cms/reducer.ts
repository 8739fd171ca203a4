import { createReducer } from '@reduxjs/toolkit';
import type { CmsPageState } from './types';

const initialState: CmsPageState = {
  background: 'gradient-1',
  banner: { original: '' },
  casino: [],
  errors: null,
  linkText: '',
  livedealers: [],
  page: '',
  title: '',
};

export const cmsReducer = createReducer(initialState, () => {});
