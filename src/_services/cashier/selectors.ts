import type { RootState } from '@/app/reducers';

export const getMobileCardBonusOpenSelector = (state: RootState) => state.cashier.isMobileCardBonusOpen;
/** What the player has typed in the cashier, in whole units. */
export const getCashierIframeDepositAmount = (state: RootState) => state.cashier.cashierIframeUpdateData.amount;
