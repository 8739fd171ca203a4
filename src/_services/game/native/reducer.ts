import { createReducer } from '@reduxjs/toolkit';
import type { GameNativeState } from './types';

const initialState: GameNativeState = {
  odrTags: {},
  userTags: {},
  currentVersionsPath: {},
  allAvailableInAppGames: [],
  isLoad: false,
  loadProgress: 1,
  server: undefined,
  providers: [
    { name: 'eg_nt', hasLocalisation: false, hasMeta: true },
    { name: 'pgp', hasLocalisation: true, hasMeta: true },
    { name: 'pn', hasLocalisation: false, hasMeta: true },
    { name: 'eg_rt', hasLocalisation: true, hasMeta: true },
    { name: 'eg', hasLocalisation: false, hasMeta: false },
  ],
};

export const gameNative = createReducer(initialState, () => {});
