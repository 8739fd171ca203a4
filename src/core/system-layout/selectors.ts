/*
 * Reads the layout slice for the screens; selectors that take an argument return a new function on
 * each call.
 */
import type { RootState } from '@/app/state';

/**
 * Undefined before a layout is set, and for a page that the layout doesn't list.
 */
export const getWidgetListSelector = (page: string) => (state: RootState) => state.systemLayout.layout?.[page];
export const getTabbarUrlsSelector = (state: RootState) => state.systemLayout.tabbar.urls;
/**
 * `position` is an index taken from `urls`: if a path has 1 there, its items are `configs[1]`.
 */
export const getTabbarConfigsSelector = (position: number) => (state: RootState) =>
  state.systemLayout.tabbar.configs[position];
export const getLayoutVersionSelector = (state: RootState) => state.systemLayout.version;

/** @public Not used yet. */
export const getCurrentLayoutSelector = (state: RootState) => state.systemLayout.layout;
/** @public Not used yet. */
export const getSideMenuUrlsSelector = (state: RootState) => state.systemLayout.sideMenu.urls;
/** @public Not used yet. */
export const getSideMenuConfigsSelector = (position: number) => (state: RootState) =>
  state.systemLayout.sideMenu.configs[position];
/** @public Not used yet. */
export const getSeamlessTelegramSelector = (state: RootState) => state.systemLayout.seamlessTelegram;
