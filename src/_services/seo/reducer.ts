/*
 * Holds the SEO state; without any case, it returns its state unchanged for every action.
 */
import { createReducer } from '@reduxjs/toolkit';
import { seoState } from './types';

export const seoReducer = createReducer(seoState, () => {});
