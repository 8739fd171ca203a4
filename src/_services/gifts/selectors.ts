import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { type Id, isSameId } from '@/core/http/readers';
import { getCartSlot, isCashBonus, needsDeposit } from './slots';
import type { Gift, GiftCartSlot } from './types';

export const getGiftDataSelector = (state: RootState) => state.promoGifts.data;
/** @public @alias Another name that the platform uses. */
export const getGiftsSelector = getGiftDataSelector;
export const getGiftAllowPresentsSelector = (state: RootState) => state.promoGifts.allowPresents;
export const getGiftsRequestStatusSelector = (state: RootState) => state.promoGifts.requestStatus;
export const getGiftsLabelsCounter = (state: RootState) => state.promoGifts.giftsCount;

export const getGiftsByIdSelector = (id: Id) => (state: RootState) =>
  getGiftDataSelector(state).find((gift) => isSameId(gift.id, id));

const selectGifts = (isWanted: (gift: Gift) => unknown) =>
  createSelector(getGiftDataSelector, (gifts) => gifts.filter(isWanted));

/**
 * Whether the player can select the gift for the slot. Stricter than `getCartSlot`: of the gifts that belong to the
 * additional slot, only offers can be selected.
 */
const fitsSlot = (gift: Gift, slot: GiftCartSlot) =>
  slot === 'cash_bonus' ? isCashBonus(gift) : gift.type === 'user_offer';

export const getGiftsByIdsSelector = (ids: Id[]) => (state: RootState) =>
  getGiftDataSelector(state).filter(({ id }) => ids.some((wanted) => isSameId(wanted, id)));

/** Creates one selector for each slot of the deposit cart. */
const forEachSlot = <Selector>(make: (slot: GiftCartSlot) => Selector) => {
  const selectors = { cash_bonus: make('cash_bonus'), additional_bonus: make('additional_bonus') };
  return (slot: GiftCartSlot) => selectors[slot];
};

/** Gifts whose deposit was made, but which aren't activated yet: an activation clears `deposit_fulfilled`. */
export const getGiftsDepositFulfilledSelector = selectGifts((gift) => gift.deposit_fulfilled);

/** Gifts that can be put into a slot of the deposit cart. */
export const getGiftsNotActivatedSelector = forEachSlot((slot) =>
  selectGifts((gift) => !gift.is_activated && needsDeposit(gift) && fitsSlot(gift, slot)),
);

/** Like `getGiftsDepositFulfilledSelector`, but for one slot of the deposit cart. */
export const getGiftsFulfilledNotActivatedSelector = forEachSlot((slot) =>
  selectGifts((gift) => gift.deposit_fulfilled && fitsSlot(gift, slot)),
);

/** Number of gifts that can be put into the deposit cart. `getGiftsLabelsCounter` counts all gifts. */
export const getGiftsDepositLabelsCounter = createSelector(
  getGiftsNotActivatedSelector('cash_bonus'),
  getGiftsNotActivatedSelector('additional_bonus'),
  (cash, additional) => cash.length + additional.length,
);

/** The gift that is selected for a slot of the deposit cart. */
export const getGiftsChosenSelector = forEachSlot((slot) =>
  createSelector(getGiftDataSelector, (gifts) => gifts.find((gift) => gift.is_choosen && getCartSlot(gift) === slot)),
);
