import type { NavigationItem, PageConfig } from './records';

/** The design of the brand's screens. */
export enum ELayoutVersion {
  B2B1 = 'b2b_1',
  B2B2 = 'b2b_2',
  B2C1 = 'b2c_1',
}

/** A menu by path: the index for each path, and the items for each index. */
export interface NavigationConfigs {
  urls: Partial<Record<string, number>>;
  configs: NavigationItem[][];
}

export interface SystemLayoutState {
  layout?: PageConfig;
  tabbar: NavigationConfigs;
  sideMenu: NavigationConfigs;
  seamlessTelegram: boolean;
  version: ELayoutVersion;
}
