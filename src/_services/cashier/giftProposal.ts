import { createSelector } from '@reduxjs/toolkit';
import { getProposalBonus } from '@/_services/gifts/proposal';
import { getGiftsChosenSelector } from '@/_services/gifts/selectors';
import { toHundredths } from '@/core/language/hundredths';
import { getCashierIframeDepositAmount } from './selectors';

/** Returns how much to add to the deposit typed in the cashier for a larger bonus. */
export const getGiftProposalSelector = createSelector(
  getCashierIframeDepositAmount,
  getGiftsChosenSelector('cash_bonus'),
  getGiftsChosenSelector('additional_bonus'),
  (depositAmount, cashGift, additionalGift) => {
    if (!depositAmount) return { depositAmount };
    const proposal = cashGift && getProposalBonus(cashGift.deps, depositAmount, cashGift.amount_type);
    const [, gain = 0] = proposal ?? [];
    const missingDeposit = (additionalGift?.deposit ?? 0) - toHundredths(depositAmount);
    return {
      depositAmount,
      /** For the cash gift: the missing deposit and the extra cash that it brings, in whole units like `deps`. */
      cashBonus: gain > 0 ? proposal : undefined,
      /** For the additional gift, such as free spins: the missing deposit, in hundredths like the gift's `deposit`. */
      additionalBonus: missingDeposit > 0 ? missingDeposit : undefined,
    };
  },
);
