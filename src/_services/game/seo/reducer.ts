/*
 * Holds the metadata of pages and the info content of games. Metadata has a single slot that the
 * next response overwrites, while content is kept by game id under one request status for all
 * games.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  resetGameSeoDataRequestStatusAction,
  setGameSEODataAction,
  setGameSeoDataRequestStatusAction,
  setSEODataAction,
} from './actions';
import { seoState } from './types';

// The texts are in one language, so a change of language removes them.
keepState('SEO', { onSignIn: true, onSignOut: true });

/**
 * The handlers change Immer drafts. Taking `SEOGameData` out of the draft works because it is an
 * object; assigning to a destructured `requestStatus` would change a local variable and not the
 * state.
 */
export const seoReducer = createReducer(seoState, (builder) =>
  builder
    .addCase(setSEODataAction, (state, { params }) => {
      state.SEOData = params;
    })
    .addCase(setGameSEODataAction, ({ SEOGameData }, { gid, params }) => {
      SEOGameData.data[gid] = params;
      SEOGameData.requestStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setGameSeoDataRequestStatusAction, ({ SEOGameData }, { status }) => {
      SEOGameData.requestStatus = status;
    })
    .addCase(resetGameSeoDataRequestStatusAction, ({ SEOGameData }) => {
      SEOGameData.requestStatus = ERequestStatus.INIT;
    }),
);
