/*
 * Holds the single list from which both the routes and the menu of the profile are built.
 * `getMenu` turns the list into menu items for the enabled services, then gives the verification
 * item a submenu made from the server's data.
 */
import i18n from 'i18next';
import { Limits, limitsPages } from '@/_services/responsible-gaming/screens/Limits';
import { EInitDataServices } from '@/core/init-data/enums';
import { Balance } from '../balance/screens/Balance';
import { History, historyPages } from '../history/screens/History';
import { AccountInfo } from '../info/screens/AccountInfo';
import { createVerificationMenu, toMenu } from '../menu/menu';
import type { MenuPage } from '../menu/types';
import { PrivacyPage } from '../privacy/screens/PrivacyPage';
import { Security } from '../security/screens/Security';
import type { VerificationItem } from '../verification/records';
import { Verification } from '../verification/screens/Verification';

/**
 * Shared by the page list and `getMenu`, which finds the verification item by this path. If the
 * two differed, the submenu would be missing without any error.
 */
const VERIFICATION = '/verification';

/** Pages of the profile, in menu order. */
export const profilePages: MenuPage[] = [
  { path: '/info', page: AccountInfo, icon: 'personal-info', title: () => i18n.t('Profile') },
  { path: '/balance', page: Balance, icon: 'balance', title: () => i18n.t('Balance') },
  { path: VERIFICATION, page: Verification, icon: 'verification', title: () => i18n.t('Verification') },
  { path: '/security', page: Security, icon: 'security', title: () => i18n.t('Security') },
  { path: '/privacy', page: PrivacyPage, icon: 'privacy', title: () => i18n.t('Privacy') },
  { path: '/history', page: History, pages: historyPages, icon: 'history', title: () => i18n.t('History') },
  {
    path: '/limits',
    gate: EInitDataServices.RESPONSIBLE_GAMING,
    page: Limits,
    pages: limitsPages,
    icon: 'limits',
    // Titles are functions, so the text is looked up when the menu is shown. A plain string would
    // be translated once, on import, and keep that language.
    title: () => i18n.t('Responsible gaming'),
  },
];

/**
 * Has to match the path under which these pages are routed, as menu links are built from it:
 * "/account/profile" and "/verification" give "/account/profile/verification".
 */
const AREA = '/account/profile';

/** Menu of the profile. The verification items come from the server. */
export const getMenu = (verification: VerificationItem[], services?: Record<string, unknown>) =>
  toMenu(AREA, profilePages, services).map((item) =>
    item.to === AREA + VERIFICATION ? { ...item, subMenu: createVerificationMenu(item.to, verification) } : item,
  );
