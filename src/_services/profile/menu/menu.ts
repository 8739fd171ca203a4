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

export const toMenu = (
  parentPath: string,
  pages: MenuPage[],
  services: Record<string, unknown> = {},
): ProfileMenuItem[] =>
  pages
    .filter(({ gate }) => !gate || services[gate])
    .map(({ path, icon, title, pages: subpages = [] }) => ({
      name: icon,
      title,
      to: parentPath + path,
      subMenu: toMenu(parentPath + path, subpages, services),
    }));

export const createVerificationMenu = (parentPath: string, items: VerificationItem[]): ProfileMenuItem[] =>
  removeDuplicates(
    items
      .filter(({ type }) => isTypeExists(type))
      .map(({ type, status, submenu = [] }) => {
        const to = getUrlByType(parentPath, type);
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

/** The server may send a page twice. */
const removeDuplicates = (items: ProfileMenuItem[]) => [...new Map(items.map((item) => [item.to, item])).values()];

/** Returns the subpages of the current page, and whether it is a subpage itself. */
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

/** Finds the deepest menu item for a path. Only recursive calls pass `parent`. */
export function findActiveItem(
  items: ProfileMenuItem[],
  path: string,
  parent?: ActiveMenuItem,
): ActiveMenuItem | undefined {
  const item = items.find(({ to }) => path.startsWith(to));
  if (!item) return parent;
  return findActiveItem(item.subMenu ?? [], path, { ...item, prevUrl: parent?.to });
}

type ActiveMenuItem = ProfileMenuItem & { prevUrl?: string };
