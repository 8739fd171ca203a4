/*
 * Keeps the layout slice of the store: page widgets, two menus, a flag and the design version.
 * Each action replaces one field whole, so the actions may come in any order and nothing is merged
 * with the old value. The selectors read these fields directly.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import {
  setSystemLayoutAction,
  setSystemLayoutVersionAction,
  setSystemSeamlessTelegramAction,
  setSystemSideMenuAction,
  setSystemTabbarAction,
} from './actions';
import { parseLayoutVersion, parseNavigationConfigs } from './parsers';
import { ELayoutVersion, type SystemLayoutState } from './types';

keepState('systemLayout', 'onAnySessionChange');

/**
 * Both menus start as the parser's result for no input, so selectors can read `urls` and `configs`
 * before any action; `layout` starts undefined and needs a check.
 */
const initialState: SystemLayoutState = {
  layout: undefined,
  tabbar: parseNavigationConfigs(),
  sideMenu: parseNavigationConfigs(),
  seamlessTelegram: false,
  version: ELayoutVersion.B2B1,
};

export const systemLayoutReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSystemLayoutAction, (state, { pageSettings }) => {
      state.layout = pageSettings;
    })
    .addCase(setSystemLayoutVersionAction, (state, { version }) => {
      // Not parsed yet, unlike the menus.
      state.version = parseLayoutVersion(version);
    })
    .addCase(setSystemTabbarAction, (state, { tabbar }) => {
      state.tabbar = tabbar;
    })
    .addCase(setSystemSideMenuAction, (state, { sideMenu }) => {
      state.sideMenu = sideMenu;
    })
    .addCase(setSystemSeamlessTelegramAction, (state, { seamlessTelegram }) => {
      state.seamlessTelegram = seamlessTelegram;
    }),
);
