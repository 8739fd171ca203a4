import i18n from 'i18next';
import type { VerificationItem } from '@/_services/profile/verification/types';
import { limitsMenu } from '@/_services/responsible-gaming/menu';
import type { ProfileMenuItem, ProfileSubMenu } from './types';
import {
  getCategoryByType,
  getIconFromStatus,
  getTitleByType,
  getUrlByCategory,
  getUrlByType,
  isTypeExists,
} from './verificationUrlMaps';

export { limitsMenu };

export const accountInfoMenu: ProfileMenuItem = {
  name: 'personal-info',
  title: () => i18n.t('Profile'),
  to: '/account/profile/info',
};

export const balanceMenu: ProfileMenuItem = {
  name: 'balance',
  title: () => i18n.t('Balance'),
  to: '/account/profile/balance',
};

export const securityMenu: ProfileMenuItem = {
  name: 'security',
  title: () => i18n.t('Security'),
  to: '/account/profile/security',
};

export const privacyMenu: ProfileMenuItem = {
  name: 'privacy',
  title: () => i18n.t('Privacy'),
  to: '/account/profile/privacy',
};

export const historyMenu: ProfileMenuItem = {
  name: 'history',
  title: () => i18n.t('History'),
  to: '/account/profile/history',
  subMenu: {
    transactions: {
      name: '',
      title: () => i18n.t('Transactions'),
      to: '/account/profile/history/transactions',
      hideMenu: true,
    },
    games: { name: '', title: () => i18n.t('Games'), to: '/account/profile/history/games', hideMenu: true },
    notifications: {
      name: '',
      title: () => i18n.t('Notifications'),
      to: '/account/profile/history/notifications',
      hideMenu: true,
    },
  },
};

const VERIFICATION = '/account/profile/verification';

/** What the player has verified, and what is still to be. */
export const verificationMenu = (items: VerificationItem[]): ProfileMenuItem => ({
  name: 'verification',
  title: () => i18n.t('Verification'),
  to: VERIFICATION,
  subMenu: toSubMenu(
    items
      .filter(({ type }) => isTypeExists(type))
      .map(({ type, status, submenu }) => {
        const to = getUrlByType(VERIFICATION, type);
        const categories = (Array.isArray(submenu) ? submenu : []).map(
          ({ category, status }): Entry => [
            category,
            {
              name: getIconFromStatus(status),
              title: () => getCategoryByType(category),
              to: getUrlByCategory(to, category),
              hideMenu: true,
            },
          ],
        );
        return [
          type,
          {
            name: getIconFromStatus(status),
            title: () => getTitleByType(type) ?? '',
            to,
            subMenu: toSubMenu(categories),
            hideMenu: true,
          },
        ];
      }),
  ),
});

type Entry = [key: string, item: ProfileMenuItem];

const toSubMenu = (entries: Entry[]): ProfileSubMenu | null => (entries.length ? Object.fromEntries(entries) : null);

export const getMenu = (verification: VerificationItem[], withLimits: boolean): ProfileMenuItem[] => [
  accountInfoMenu,
  balanceMenu,
  verificationMenu(verification),
  securityMenu,
  privacyMenu,
  historyMenu,
  ...(withLimits ? [limitsMenu] : []),
];

/** The pages below the one at the path, and whether that one hides the strip of buttons. */
export function getMobileSubMenu(path: string, verification: VerificationItem[], withLimits: boolean) {
  const item = recursiveMenuSearch(getMenu(verification, withLimits), path);
  return [item?.subMenu, Boolean(item?.hideMenu)] as const;
}

function recursiveMenuSearch(items: ProfileMenuItem[], path: string): ProfileMenuItem | undefined {
  for (const item of items) {
    if (item.to === path) return item;
    const below = path.startsWith(item.to) ? recursiveMenuSearch(Object.values(item.subMenu ?? {}), path) : undefined;
    if (below) return below;
  }
  return undefined;
}

/** The entry that a path belongs to, at whatever depth, with the path of the entry above it. */
export function findActiveItem(
  items: ProfileMenuItem[],
  path: string,
  parent?: ActiveMenuItem,
): ActiveMenuItem | undefined {
  const item = items.find(({ to }) => path.startsWith(to));
  if (!item) return parent;
  const found = { ...item, prevUrl: parent?.to };
  return item.subMenu ? findActiveItem(Object.values(item.subMenu), path, found) : found;
}

type ActiveMenuItem = ProfileMenuItem & { prevUrl?: string };
