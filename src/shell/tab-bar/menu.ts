import { history } from '@/core/routing/history';
import type { NavigationConfigs } from '@/core/system-layout/types';
import type { TabBarEntry } from './types';

/** The list for a path without language and query: its own, or that of the nearest path above it, or the first one. */
export function findMenuPosition(path: string, urls: NavigationConfigs['urls']) {
  let place = path;
  while (urls[place] === undefined && place !== '/') {
    place = place.slice(0, place.lastIndexOf('/')) || '/';
  }
  return urls[place] ?? 0;
}

/** Items may be named alike, or not at all. */
export const itemKey = ({ title, href }: { title?: string; href?: string }, position: number) =>
  `${position} ${title} ${href}`;

/** What a press on an item does. */
export function openItem({ href, onClick }: Pick<TabBarEntry, 'href' | 'onClick'>) {
  onClick?.();
  if (href) history.push(href);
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
