import { createSelector } from 'reselect';
import type { RootState } from '@/app/reducers';
import { getCashierIframeDepositAmount } from '../cashier/selectors';
import { getProposalBonus } from './proposal';
import type { Gift, GiftCartSlot } from './types';

export const getGiftDataSelector = (state: RootState) => state.promoGifts.data;
export const getGiftsRequestStatusSelector = (state: RootState) => state.promoGifts.requestStatus;
export const getGiftsLabelsCounter = (state: RootState) => state.promoGifts.giftsCount;

const isOfSlot = ({ type }: Gift, slot: GiftCartSlot) =>
  (type === 'cash_bonus' || type === 'raw_cashbonus') === (slot === 'cash_bonus');

/** The gift of a slot that lies in the deposit cart. */
export const getGiftsChosenSelector = (slot: GiftCartSlot) =>
  createSelector(getGiftDataSelector, (gifts) => gifts.find((gift) => gift.is_choosen && isOfSlot(gift, slot)));

/** What a larger deposit than the one typed in the cashier would bring. */
export const getGiftProposalSelector = createSelector(
  getCashierIframeDepositAmount,
  getGiftsChosenSelector('cash_bonus'),
  getGiftsChosenSelector('additional_bonus'),
  (depositAmount, cashGift, additionalGift) => {
    const missing = depositAmount ? (additionalGift?.deposit ?? 0) - depositAmount * 100 : 0;
    return {
      /** What has to be added, and the bonus that it brings, in whole units. */
      cashBonus: depositAmount ? getProposalBonus(cashGift?.deps, depositAmount, cashGift?.amount_type) : undefined,
      /** What the additional gift still asks for, in hundredths. */
      additionalBonus: missing > 0 ? missing : null,
      depositAmount,
    };
  },
);
