/*
 * Spreads one init data change over the store, namely the change itself, the cashier data with the
 * player's id, the page layout and both menus, whose configs are parsed first, and then sets up
 * the support chat for the same user.
 */
import { all, put } from 'typed-redux-saga';
import { setCashierIframeAction } from '@/_services/cashier/firstBundle';
import { initSupportChatAction } from '@/_services/support/actions';
import type { UserRecord } from '@/_services/user/records';
import { setInitDataAction } from '@/core/init-data/actions';
import type { InitDataChange } from '@/core/init-data/records';
import { setSystemLayoutAction, setSystemSideMenuAction, setSystemTabbarAction } from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';

/** Stores the part of init data that a sign-in or registration has changed. */
export function* applyInitDataChange(change: InitDataChange, user: UserRecord) {
  yield* all([
    put(setInitDataAction(change)),
    put(setCashierIframeAction(change.cash_data, user._id)),
    put(setSystemLayoutAction(change.page_config)),
    put(setSystemTabbarAction(parseNavigationConfigs(change.tabbar_menu))),
    put(setSystemSideMenuAction(parseNavigationConfigs(change.desktop_menu))),
  ]);
  // Follows the `all` effect, so the new init data, layout and menus have been dispatched before
  // the chat is set up.
  yield* put(initSupportChatAction(user));
}
