/*
 * Holds the list of gifts and the deposit cart through loading, selecting, removing and realtime
 * changes. A load replaces the list and rebuilds the cart from it. After that, selecting changes
 * only the flags in the list, confirming writes the cart as well, and undoing sets the flags back
 * from the cart. The handlers assign to Immer drafts, so the previous state stays unchanged.
 */
import { createReducer } from '@reduxjs/toolkit';
import { type Id, isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import {
  clearGifts,
  confirmGiftCartBonusAction,
  removeGiftAction,
  setGiftCartBonusAction,
  setGiftCartDepositGiftStatusAction,
  setGiftsAction,
  setGiftsRequestStatusAction,
  undoGiftCartBonusAction,
  wsGiftExtraCashbackPresentAction,
} from './actions';
import { getCartSlot } from './slots';
import { type GiftCartSlot, type PromoGiftsState, promoGiftsState } from './types';

export const giftsReducers = createReducer(promoGiftsState, (builder) =>
  builder
    .addCase(setGiftsAction, (state, { gifts, allowPresents }) => {
      state.requestStatus = ERequestStatus.FULFILLED;
      state.data = gifts;
      // Has to be a new object at each load, because `getGiftCartDepositGiftSaga` compares
      // references to notice a reload.
      state.cart = {};
      // Of several gifts for a slot the first counts, as in `getGiftsChosenSelector`.
      for (const gift of gifts) if (gift.is_choosen) state.cart[getCartSlot(gift)] ??= gift.id;
      state.giftsCount = gifts.length;
      state.allowPresents = allowPresents;
    })
    .addCase(setGiftsRequestStatusAction, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(setGiftCartDepositGiftStatusAction, (state, { status }) => {
      state.cartDepositGiftStatus = status;
    })
    // `is_choosen` marks the player's selection. `cart` contains the last one that the server has confirmed.
    .addCase(setGiftCartBonusAction, (state, { giftId, bonusType }) => selectGift(state, bonusType, giftId))
    .addCase(confirmGiftCartBonusAction, (state, { giftId, bonusType }) => {
      state.cart[bonusType] = giftId;
      // A load during the request may have replaced the flags, so they are set again.
      selectGift(state, bonusType, giftId);
    })
    .addCase(undoGiftCartBonusAction, (state, { bonusType }) => selectGift(state, bonusType, state.cart[bonusType]))
    .addCase(removeGiftAction, (state, { giftId }) => {
      state.data = state.data.filter(({ id }) => !isSameId(id, giftId));
      state.giftsCount = state.data.length;
    })
    .addCase(clearGifts, () => promoGiftsState)
    .addCase(wsGiftExtraCashbackPresentAction, (state, { data }) => {
      const gift = state.data.find(({ id }) => isSameId(id, data._id));
      // An event about a gift that isn't in the list changes nothing.
      if (!gift) return;
      gift.cashback_amount = data.cashback_amount;
      gift.cashback_available = data.cashback_available;
      gift.image_description.title = data.image_description.title ?? gift.image_description.title;
    }),
);

/** Selects a gift for a slot of the deposit cart. Without `giftId`, the slot becomes empty. */
function selectGift(state: PromoGiftsState, slot: GiftCartSlot, giftId?: Id) {
  // Leaves gifts of other slots alone. If gift 4 is selected and 7 of the same slot is chosen, 7
  // becomes true and 4 false.
  for (const gift of state.data) {
    if (isSameId(gift.id, giftId)) gift.is_choosen = true;
    else if (getCartSlot(gift) === slot) gift.is_choosen = false;
  }
}
