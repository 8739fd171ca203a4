/*
 * Holds one CMS page at a time, with its content, errors and request status in the same object.
 * Storing a page merges its fields into that object, so the status survives, while removal
 * restores the initial state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { removeCmsPage, setCmsPage, setCmsPageError, setCmsPageRequestStatus } from './actions';
import { cmsPageState } from './types';

// The page contains no amounts.
keepState('cmsPage', { onCurrencyOrLanguageChange: true });

export const cmsReducer = createReducer(cmsPageState, (builder) =>
  builder
    .addCase(setCmsPage, (state, { cmsPage }) => ({ ...state, ...cmsPage }))
    .addCase(setCmsPageError, (state, { cmsPage }) => {
      // Even an empty list marks the page as missing, since the screen only tests whether `errors`
      // is truthy.
      state.errors = cmsPage.errors;
    })
    .addCase(setCmsPageRequestStatus, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(removeCmsPage, () => cmsPageState),
);
