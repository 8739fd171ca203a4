import type { CashData } from '@/core/init-data/records';
import { defineAction } from '@/core/redux/defineAction';
import type { ECashierActionTypes } from './actions';

/**
 * Merges what is given into the page's address record; called with every new init data, so often with nothing.
 * A record that is one player's own names that player.
 */
export const setCashierIframeAction = defineAction(
  '@cashier/SET_CASHIER_IFRAME_URL' satisfies `${ECashierActionTypes.SET_CASHIER_IFRAME_URL}`,
  (data?: CashData | null, playerId?: string) => ({ data, playerId }),
);

export const setMobileCardBonusAction = defineAction(
  '@cashier/SET_MOBILE_CARD_BONUS_OPEN' satisfies `${ECashierActionTypes.SET_MOBILE_CARD_BONUS_OPEN}`,
  (isMobileCardBonusOpen: boolean) => ({ isMobileCardBonusOpen }),
);
