import { ENavigationSpec } from '@/core/init-data/enums';
import { go } from '@/core/routing/history';
import type { NavigationConfigs } from '@/core/system-layout/types';
import { type IconName, isIconName } from '@/ui/icon';
import type { TabBarEntry } from './types';

/** The list for a path without language and query: its own, or that of the nearest path above it, or the first one. */
export function findMenuPosition(path: string, urls: NavigationConfigs['urls']) {
  let place = path;
  while (urls[place] === undefined && place !== '/') {
    place = place.slice(0, place.lastIndexOf('/')) || '/';
  }
  return urls[place] ?? 0;
}

/** For items whose work the app knows by another name than its own icons have. */
const standIns: Partial<Record<string, IconName>> = {
  [ENavigationSpec.CASHIER]: 'deposit',
  [ENavigationSpec.FINANCE]: 'trading',
  [ENavigationSpec.GIFT_LIGHT]: 'gift',
  [ENavigationSpec.LOGOUT]: 'sign-out',
  [ENavigationSpec.REGISTRATION]: 'sign-up',
  login: 'sign-in',
};

/** The icon that an item names, or else the one for what it does: a round item has nothing but its icon. */
export const findIcon = (icon: string, spec?: string) =>
  [icon, standIns[icon], spec, standIns[spec ?? '']].find(isIconName);

/** Items may be named alike, or not at all. */
export const itemKey = ({ title, href }: { title?: string; href?: string }, position: number) =>
  `${position} ${title} ${href}`;

/** What screen readers call an item of the bar. */
export const nameItem = (title: string, count?: number) => (count ? `${title}: ${count}` : title);

/** What a press on an item does. */
export function openItem({ href, onClick }: Pick<TabBarEntry, 'href' | 'onClick'>) {
  onClick?.();
  if (href) go(href);
}

/** An item is the current one on its own path and on every path below it; the home item on its own only. */
export function checkActiveHref(path: string, href: string) {
  const [place = ''] = href.split('?');
  return path === place || (place !== '/' && path.startsWith(`${place.replace(/\/$/, '')}/`));
}

/** A submenu entry of two segments is also the current one on the paths below it. */
export function checkActiveSubmenuHref(path: string, href: string) {
  const parts = path.split('/');
  return (parts.length > 3 ? parts.slice(0, 3).join('/') : path) === href;
}
