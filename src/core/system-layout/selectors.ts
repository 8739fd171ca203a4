import type { RootState } from '@/app/state';

export const getWidgetListSelector = (page: string) => (state: RootState) => state.systemLayout.layout?.[page];
export const getTabbarUrlsSelector = (state: RootState) => state.systemLayout.tabbar.urls;
export const getTabbarConfigsSelector = (position: number) => (state: RootState) =>
  state.systemLayout.tabbar.configs[position];
export const getLayoutVersionSelector = (state: RootState) => state.systemLayout.version;
