import type { RootState } from '@/app/state';

// Selectors that the platform specifies and no screen uses yet. They are in a separate file to keep them out of the
// first bundle.

export const getCurrentLayoutSelector = (state: RootState) => state.systemLayout.layout;
export const getSideMenuUrlsSelector = (state: RootState) => state.systemLayout.sideMenu.urls;
export const getSideMenuConfigsSelector = (position: number) => (state: RootState) =>
  state.systemLayout.sideMenu.configs[position];
export const getSeamlessTelegramSelector = (state: RootState) => state.systemLayout.seamlessTelegram;
