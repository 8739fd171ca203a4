import type { ENavigationSpec, EWidgetsName } from '@/core/init-data/enums';

/** The design of the brand's screens. */
export enum ELayoutVersion {
  B2B1 = 'b2b_1',
  B2B2 = 'b2b_2',
  B2C1 = 'b2c_1',
}

/** One block of a lobby page. */
export interface PageWidget {
  name: EWidgetsName;
  settings?: {
    /** Slug of a games row's category. */
    category?: string;
    /** Section of a games row. */
    section?: string;
    /** Key of a promotions row. */
    row?: string;
  };
}

/** The blocks of each lobby page, in their order. */
export type PageConfig = Partial<Record<string, PageWidget[]>>;

export interface NavigationItem {
  title: string;
  /** `ETabBarType`, or any other value for a plain item. */
  type?: string;
  /** A CSS variable, such as "var(--token-brand-secondary-9)". */
  color?: string;
  bgColor?: string;
  icon?: string;
  /** An SVG picture of the server. */
  iconId?: string;
  href?: string;
  spec?: ENavigationSpec;
  badge?: string | number;
  /** The item opens a submenu. */
  content?: NavigationItem[];
}

/** A menu as the server sends it: the items that show while the app is on one of the paths. */
export type NavigationMenu = { url?: string[]; config?: NavigationItem[] }[];

/** The same menu, to be looked up by path: the path's position, and the items at each position. */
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
