import type { VerificationItem } from '../verification/records';
import type { MenuPage, ProfileMenuItem } from './types';
import {
  getCategoryByType,
  getIconFromStatus,
  getTitleByType,
  getUrlByCategory,
  getUrlByType,
  isTypeExists,
} from './verificationUrlMaps';

/** Converts an area's pages to menu items, without those whose service is disabled. */
export const toMenu = (area: string, pages: MenuPage[], services: Record<string, unknown> = {}): ProfileMenuItem[] =>
  pages
    .filter(({ gate }) => !gate || services[gate])
    .map(({ path, icon, title, pages: subpages = [] }) => ({
      name: icon,
      title,
      to: area + path,
      subMenu: toMenu(area + path, subpages, services),
    }));

/** Creates the menu items of the verification pages, with their status icons. */
export const createVerificationMenu = (area: string, items: VerificationItem[]): ProfileMenuItem[] =>
  removeDuplicates(
    items
      .filter(({ type }) => isTypeExists(type))
      .map(({ type, status, submenu = [] }) => {
        const to = getUrlByType(area, type);
        const categories = submenu.map(({ category, status }) => ({
          name: getIconFromStatus(status),
          title: () => getCategoryByType(category),
          to: getUrlByCategory(to, category),
        }));
        return {
          name: getIconFromStatus(status),
          title: () => getTitleByType(type) ?? '',
          to,
          subMenu: removeDuplicates(categories),
        };
      }),
  );

/** The server may send a page twice. The last one counts. */
const removeDuplicates = (items: ProfileMenuItem[]) => [...new Map(items.map((item) => [item.to, item])).values()];

/** Returns the subpages of the page at the path, and whether it is a subpage itself. Subpages hide the main menu. */
export function getMobileSubMenu(menu: ProfileMenuItem[], path: string) {
  const item = findItem(menu, path);
  return [item?.subMenu, Boolean(item && !menu.includes(item))] as const;
}

function findItem(items: ProfileMenuItem[], path: string): ProfileMenuItem | undefined {
  for (const item of items) {
    if (item.to === path) return item;
    const subpage = path.startsWith(item.to) ? findItem(item.subMenu ?? [], path) : undefined;
    if (subpage) return subpage;
  }
  return undefined;
}

/** Finds the menu item for a path at any depth, and adds its parent's path. `found` is the item on the level above. */
export function findActiveItem(
  items: ProfileMenuItem[],
  path: string,
  found?: ActiveMenuItem,
): ActiveMenuItem | undefined {
  const item = items.find(({ to }) => path.startsWith(to));
  return item ? findActiveItem(item.subMenu ?? [], path, { ...item, prevUrl: found?.to }) : found;
}

type ActiveMenuItem = ProfileMenuItem & { prevUrl?: string };
