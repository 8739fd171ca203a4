import { createReducer } from '@reduxjs/toolkit';
import { cmsPageState } from './types';

export const cmsReducer = createReducer(cmsPageState, () => {});
