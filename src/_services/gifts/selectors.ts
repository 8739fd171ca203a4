/*
 * Reads the gifts from the `promoGifts` state and picks out those that a screen or a cart slot
 * needs. Selectors made with `createSelector` keep their result until the list of gifts changes.
 * Those that depend on a slot are built in advance for both slots, so that callers share one cache
 * per slot.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { type Id, isSameId } from '@/core/http/readers';
import { getCartSlot, isCashBonus, needsDeposit } from './slots';
import type { Gift, GiftCartSlot } from './types';

export const getGiftDataSelector = (state: RootState) => state.promoGifts.data;
/** @public @alias */
export const getGiftsSelector = getGiftDataSelector;
export const getGiftAllowPresentsSelector = (state: RootState) => state.promoGifts.allowPresents;
export const getGiftsRequestStatusSelector = (state: RootState) => state.promoGifts.requestStatus;
export const getGiftsLabelsCounter = (state: RootState) => state.promoGifts.giftsCount;

export const getGiftsByIdSelector = (id: Id) => (state: RootState) =>
  getGiftDataSelector(state).find((gift) => isSameId(gift.id, id));

const selectGifts = (isWanted: (gift: Gift) => unknown) =>
  createSelector(getGiftDataSelector, (gifts) => gifts.filter(isWanted));

/** Of the gifts that belong to the additional slot, only offers can be selected. */
const fitsSlot = (gift: Gift, slot: GiftCartSlot) =>
  slot === 'cash_bonus' ? isCashBonus(gift) : gift.type === 'user_offer';

/**
 * The result is a new array on each call, even for an unchanged state. It follows the order of the
 * stored gifts, not that of `ids`, and ids without a gift are skipped.
 */
export const getGiftsByIdsSelector = (ids: Id[]) => (state: RootState) =>
  getGiftDataSelector(state).filter(({ id }) => ids.some((wanted) => isSameId(wanted, id)));

/**
 * Calling `make` inside the returned function instead would create a selector with an empty cache
 * each time.
 */
const forEachSlot = <Selector>(make: (slot: GiftCartSlot) => Selector) => {
  const selectors = { cash_bonus: make('cash_bonus'), additional_bonus: make('additional_bonus') };
  return (slot: GiftCartSlot) => selectors[slot];
};

export const getGiftsDepositFulfilledSelector = selectGifts((gift) => gift.deposit_fulfilled);

export const getGiftsNotActivatedSelector = forEachSlot((slot) =>
  selectGifts((gift) => !gift.is_activated && needsDeposit(gift) && fitsSlot(gift, slot)),
);

export const getGiftsFulfilledNotActivatedSelector = forEachSlot((slot) =>
  selectGifts((gift) => gift.deposit_fulfilled && fitsSlot(gift, slot)),
);

/**
 * No gift counts twice, since a type fits at most one slot. Types that fit neither are left out.
 */
export const getGiftsDepositLabelsCounter = createSelector(
  getGiftsNotActivatedSelector('cash_bonus'),
  getGiftsNotActivatedSelector('additional_bonus'),
  (cash, additional) => cash.length + additional.length,
);

/**
 * Uses `getCartSlot` rather than `fitsSlot`, so a chosen gift of any other type also appears in
 * the additional slot.
 */
export const getGiftsChosenSelector = forEachSlot((slot) =>
  createSelector(getGiftDataSelector, (gifts) => gifts.find((gift) => gift.is_choosen && getCartSlot(gift) === slot)),
);
