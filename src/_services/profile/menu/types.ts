import type { ComponentType } from 'react';
import type { EInitDataServices } from '@/core/init-data/enums';
import type { IconName } from '@/ui/icon';

/** A page that is also a menu item. */
export interface MenuPage {
  /** Relative to the parent page. */
  path: string;
  /** Service that must be enabled for the page and its menu item. */
  gate?: EInitDataServices;
  page: ComponentType;
  icon?: IconName;
  title: () => string;
  /** Subpages, which are menu items as well. */
  pages?: MenuPage[];
}

/** Item of an account menu, with its subpages. */
export interface ProfileMenuItem {
  /** Name of the icon before the title. */
  name?: IconName;
  /** Called while rendering, so that it uses the current language. */
  title: () => string;
  /** Path without the language prefix. */
  to: string;
  subMenu?: ProfileMenuItem[];
  /** Number shown on the menu item. */
  badge?: number;
}
