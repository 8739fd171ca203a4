import { defineAction } from '@/core/redux/defineAction';
import type { PageConfig } from './records';
import type { ELayoutVersion, NavigationConfigs } from './types';

export enum ESystemLayoutActionTypes {
  SET_SYSTEM_LAYOUT = '@layout/SET_SYSTEM_LAYOUT',
  SET_SYSTEM_LAYOUT_VERSION = '@layout/SET_SYSTEM_LAYOUT_VERSION',
  SET_SYSTEM_TABBAR = '@layout/SET_SYSTEM_TABBAR',
  SET_SYSTEM_SIDEMENU = '@layout/SET_SYSTEM_SIDEMENU',
  SET_SYSTEM_SEAMLESS_TELEGRAM = '@layout/SET_SYSTEM_SEAMLESS_TELEGRAM',
}

export const setSystemLayoutAction = defineAction(
  ESystemLayoutActionTypes.SET_SYSTEM_LAYOUT,
  (pageSettings?: PageConfig) => ({ pageSettings }),
);

export const setSystemLayoutVersionAction = defineAction(
  ESystemLayoutActionTypes.SET_SYSTEM_LAYOUT_VERSION,
  (version?: ELayoutVersion) => ({ version }),
);

export const setSystemTabbarAction = defineAction(
  ESystemLayoutActionTypes.SET_SYSTEM_TABBAR,
  (tabbar: NavigationConfigs) => ({ tabbar }),
);

export const setSystemSideMenuAction = defineAction(
  ESystemLayoutActionTypes.SET_SYSTEM_SIDEMENU,
  (sideMenu: NavigationConfigs) => ({ sideMenu }),
);

/** @public Not used yet. */
export const setSystemSeamlessTelegramAction = defineAction(
  ESystemLayoutActionTypes.SET_SYSTEM_SEAMLESS_TELEGRAM,
  (seamlessTelegram: boolean) => ({ seamlessTelegram }),
);
