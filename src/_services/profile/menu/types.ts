import type { ComponentType } from 'react';
import type { EInitDataServices } from '@/core/init-data/enums';
import type { IconName } from '@/ui/icon';

export interface MenuPage {
  /** Relative to the parent page. */
  path: string;
  /** Service that must be enabled for the page. */
  gate?: EInitDataServices;
  page: ComponentType;
  icon?: IconName;
  title: () => string;
  pages?: MenuPage[];
}

export interface ProfileMenuItem {
  name?: IconName;
  /** Call it with `useTranslated`, so that it uses the current language. */
  title: () => string;
  /** Path without the language prefix. */
  to: string;
  subMenu?: ProfileMenuItem[];
  badge?: number;
}
