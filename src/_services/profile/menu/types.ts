import type { ComponentType } from 'react';
import type { EInitDataServices } from '@/core/init-data/enums';
import type { IconName } from '@/ui/icon';

/** A page of an `Area` that also stands in a menu. */
export interface MenuPage {
  /** Below the area. */
  path: string;
  /** The page and its entry are there while this service is on. */
  gate?: EInitDataServices;
  page: ComponentType;
  icon?: IconName;
  title: () => string;
  /** Those below the page, if it is an area itself. */
  pages?: MenuPage[];
}

/** One entry of an account menu, with the pages below it. */
export interface ProfileMenuItem {
  name?: IconName;
  /** Translated at the moment it is drawn. */
  title: () => string;
  /** Without the language. */
  to: string;
  subMenu?: ProfileMenuItem[];
  /** A counter on the button. */
  badge?: number;
}
