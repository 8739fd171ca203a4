import { ENavigationSpec } from '@/core/init-data/enums';
import { getSignInState } from '@/core/routing/getNextPath';
import { go } from '@/core/routing/history';
import type { NavigationConfigs } from '@/core/system-layout/types';
import { type IconName, isIconName } from '@/ui/icon';
import type { TabBarEntry } from './types';

/** A path that isn't in `urls` has the menu of its nearest parent path. */
export function findMenuIndex(path: string, urls: NavigationConfigs['urls']) {
  let nearestPath = path;
  while (urls[nearestPath] === undefined && nearestPath !== '/') {
    nearestPath = nearestPath.slice(0, nearestPath.lastIndexOf('/')) || '/';
  }
  return urls[nearestPath] ?? 0;
}

/** App icons by the server's name for an icon, or for an item's behaviour, such as "logout". */
const iconNames: Partial<Record<string, IconName>> = {
  [ENavigationSpec.CASHIER]: 'deposit',
  [ENavigationSpec.FINANCE]: 'trading',
  [ENavigationSpec.GIFT_LIGHT]: 'gift',
  [ENavigationSpec.LOGOUT]: 'sign-out',
  [ENavigationSpec.REGISTRATION]: 'sign-up',
  login: 'sign-in',
};

export const findIcon = (icon: string, spec?: string) =>
  [icon, iconNames[icon], spec, iconNames[spec ?? '']].find(isIconName);

/** The key includes the position, since titles can be equal or missing. */
export const getItemKey = ({ title, href }: { title?: string; href?: string }, position: number) =>
  `${position} ${title} ${href}`;

/** Returns an item's label for screen readers, with the number in its badge. */
export const getItemLabel = (title: string, count?: number) => (count ? `${title}: ${count}` : title);

export function openItem({ href, onClick }: Pick<TabBarEntry, 'href' | 'onClick'>) {
  onClick?.();
  if (href) go(href, { state: /^\/(login|registration)\b/.test(href) ? getSignInState() : undefined });
}

export function checkActiveHref(path: string, href: string) {
  const itemPath = href.replace(/\?.*/, '').replace(/(.)\/$/, '$1');
  return path === itemPath || (itemPath !== '/' && path.startsWith(`${itemPath}/`));
}

/** On "/account/promo/gifts" the entry "/account/promo" is active, but not "/account" in the same submenu. */
export function checkActiveSubmenuHref(path: string, href: string) {
  // The first part is empty: the path begins with a slash.
  return path.split('/').slice(0, 3).join('/') === href;
}
