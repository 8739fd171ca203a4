import type { Id } from '@/core/http/readers';
import type { CashData } from '@/core/init-data/records';
import { defineAction } from '@/core/redux/defineAction';
import type { ECashierActionTypes } from './actions';

/** Merges `data` into the stored URL and settings. `playerId` is set if the URL belongs to a player. */
export const setCashierIframeAction = defineAction(
  '@cashier/SET_CASHIER_IFRAME_URL' satisfies `${ECashierActionTypes.SET_CASHIER_IFRAME_URL}`,
  (data?: CashData | null, playerId?: Id) => ({ data, playerId }),
);

export const setMobileCardBonusAction = defineAction(
  '@cashier/SET_MOBILE_CARD_BONUS_OPEN' satisfies `${ECashierActionTypes.SET_MOBILE_CARD_BONUS_OPEN}`,
  (isMobileCardBonusOpen: boolean) => ({ isMobileCardBonusOpen }),
);
