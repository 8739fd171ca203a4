/*
 * Holds the state of the game packages and the local server, mostly by storing an action's payload
 * in a draft that Immer turns into the next state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import {
  setCurrentVersionsPath,
  setGameLoadProgress,
  setGameOdrMetaTags,
  setGameUserMetaTags,
  setIsLoad,
  setStaticServer,
  updateGameUserMetaTag,
} from './actions';
import { gameNativeState } from './types';

// Nothing here belongs to a player: even `userTags` describes the packages on the phone.
keepState('gameNative', 'onAnySessionChange');

export const gameNative = createReducer(gameNativeState, (builder) =>
  builder
    .addCase(setGameOdrMetaTags, (state, { tags }) => {
      state.odrTags = tags;
      // Derived together with `odrTags`, so that the two always match: `{ pgp: { 12: {} }, pn: {
      // 7: {} } }` gives `['12', '7']`.
      state.allAvailableInAppGames = Object.values(tags).flatMap((games) => Object.keys(games));
    })
    .addCase(setGameUserMetaTags, (state, { tags }) => {
      state.userTags = tags;
    })
    .addCase(updateGameUserMetaTag, (state, { provider, gid, field, tag }) => {
      // A provider or game without an entry starts from nothing, and the spreads keep the other
      // games and fields.
      const games = state.userTags[provider] ?? {};
      state.userTags[provider] = { ...games, [gid]: { ...games[gid], [field]: tag } };
    })
    .addCase(setStaticServer, (state, { server }) => {
      state.server = server;
    })
    .addCase(setIsLoad, (state, { isLoad }) => {
      state.isLoad = isLoad;
    })
    .addCase(setGameLoadProgress, (state, { progress }) => {
      state.loadProgress = progress;
    })
    .addCase(setCurrentVersionsPath, (state, { provider, path }) => {
      state.currentVersionsPath[provider] = path;
    }),
);
