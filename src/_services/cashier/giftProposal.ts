import { createSelector } from 'reselect';
import { getProposalBonus } from '@/_services/gifts/proposal';
import { getGiftsChosenSelector } from '@/_services/gifts/selectors';
import { toHundredths } from '@/core/locale/hundredths';
import { getCashierIframeDepositAmount } from './selectors';

/** What a larger deposit than the one typed in the cashier would bring. */
export const getGiftProposalSelector = createSelector(
  getCashierIframeDepositAmount,
  getGiftsChosenSelector('cash_bonus'),
  getGiftsChosenSelector('additional_bonus'),
  (depositAmount, cashGift, additionalGift) => {
    const proposal =
      depositAmount && cashGift
        ? getProposalBonus(cashGift.deps, Number(depositAmount), cashGift.amount_type)
        : undefined;
    const missing = depositAmount ? (additionalGift?.deposit ?? 0) - toHundredths(depositAmount) : 0;
    return {
      /** What has to be added, and the bonus that it brings, in whole units. */
      cashBonus: proposal && proposal[1] > 0 ? proposal : undefined,
      /** What the additional gift still asks for, in hundredths. */
      additionalBonus: missing > 0 ? missing : null,
      depositAmount,
    };
  },
);
