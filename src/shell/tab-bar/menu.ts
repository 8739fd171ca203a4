import { ENavigationSpec } from '@/core/init-data/enums';
import { go } from '@/core/routing/history';
import type { NavigationConfigs } from '@/core/system-layout/types';
import { type IconName, isIconName } from '@/ui/icon';
import type { TabBarEntry } from './types';

/** Returns the index of the list for a path: its own, that of the nearest parent path, or the first one. */
export function findMenuPosition(path: string, urls: NavigationConfigs['urls']) {
  let place = path;
  while (urls[place] === undefined && place !== '/') {
    place = place.slice(0, place.lastIndexOf('/')) || '/';
  }
  return urls[place] ?? 0;
}

/** Icons for items whose name differs from the icon's. */
const iconNames: Partial<Record<string, IconName>> = {
  [ENavigationSpec.CASHIER]: 'deposit',
  [ENavigationSpec.FINANCE]: 'trading',
  [ENavigationSpec.GIFT_LIGHT]: 'gift',
  [ENavigationSpec.LOGOUT]: 'sign-out',
  [ENavigationSpec.REGISTRATION]: 'sign-up',
  login: 'sign-in',
};

/** Returns the item's icon, or else the one for its spec: round items show nothing but the icon. */
export const findIcon = (icon: string, spec?: string) =>
  [icon, iconNames[icon], spec, iconNames[spec ?? '']].find(isIconName);

/** Includes the position, since titles can be equal or missing. */
export const itemKey = ({ title, href }: { title?: string; href?: string }, position: number) =>
  `${position} ${title} ${href}`;

/** Returns an item's label for screen readers. */
export const nameItem = (title: string, count?: number) => (count ? `${title}: ${count}` : title);

/** Handles a press on an item. */
export function openItem({ href, onClick }: Pick<TabBarEntry, 'href' | 'onClick'>) {
  onClick?.();
  if (href) go(href);
}

/** Items are active on their own path and all below it, the home item only on its own. */
export function checkActiveHref(path: string, href: string) {
  const [place = ''] = href.split('?');
  return path === place || (place !== '/' && path.startsWith(`${place.replace(/\/$/, '')}/`));
}

/** Submenu entries with two path segments are also active on paths below. */
export function checkActiveSubmenuHref(path: string, href: string) {
  const parts = path.split('/');
  return (parts.length > 3 ? parts.slice(0, 3).join('/') : path) === href;
}
