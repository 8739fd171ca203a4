import type { RootState } from '@/app/state';

// What the platform names and no screen uses yet. The first page loads the other selectors, so these stand apart.

export const getCurrentLayoutSelector = (state: RootState) => state.systemLayout.layout;
export const getSideMenuUrlsSelector = (state: RootState) => state.systemLayout.sideMenu.urls;
export const getSideMenuConfigsSelector = (position: number) => (state: RootState) =>
  state.systemLayout.sideMenu.configs[position];
export const getSeamlessTelegramSelector = (state: RootState) => state.systemLayout.seamlessTelegram;
