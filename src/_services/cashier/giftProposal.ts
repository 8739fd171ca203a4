import { createSelector } from '@reduxjs/toolkit';
import { getProposalBonus } from '@/_services/gifts/proposal';
import { getGiftsChosenSelector } from '@/_services/gifts/selectors';
import { toHundredths } from '@/core/language/hundredths';
import { getCashierIframeDepositAmount } from './selectors';

/** Returns the bonuses that the player would get for a larger deposit than the amount typed in the cashier. */
export const getGiftProposalSelector = createSelector(
  getCashierIframeDepositAmount,
  getGiftsChosenSelector('cash_bonus'),
  getGiftsChosenSelector('additional_bonus'),
  (depositAmount, cashGift, additionalGift) => {
    const proposal =
      depositAmount && cashGift ? getProposalBonus(cashGift.deps, depositAmount, cashGift.amount_type) : undefined;
    const missing = depositAmount ? (additionalGift?.deposit ?? 0) - toHundredths(depositAmount) : 0;
    return {
      /** `[amount to add, resulting bonus]`, in whole units of the currency. */
      cashBonus: proposal && proposal[1] > 0 ? proposal : undefined,
      /** Amount missing for the additional gift, in hundredths. */
      additionalBonus: missing > 0 ? missing : null,
      depositAmount,
    };
  },
);
