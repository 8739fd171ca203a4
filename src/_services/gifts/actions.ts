/*
 * Defines the actions through which gifts, the deposit cart and promo messages reach the store and
 * its effects. Each creator pairs a type from one of the two enums with an optional function that
 * turns its arguments into the action's data; without that function it carries none. A cart slot
 * goes through a selection, then a confirmation or an undo. Changes that a late response could
 * overwrite are marked with `reapplyAfterOlderResponses`, so the order in which they were
 * dispatched matters.
 */
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { ActivatedGift } from './active-bonuses/records';
import type {
  ExtraCashback,
  GiftType,
  MissingDeposit,
  PromoRedirect,
  SportsCondition,
  UpdatedGifts,
  WagerProgress,
} from './records';
import type { Gift, GiftCartSlot } from './types';

/**
 * The values identify the actions, so each has to be unique across the store. GET_GIFTS and
 * REFRESH_GIFTS get no creator in this module; the loading actions are passed on from
 * `./firstBundle`.
 */
export enum EUserGiftsActionTypes {
  GET_GIFTS = '@gifts/GET_GIFTS',
  REFRESH_GIFTS = '@gifts/REFRESH_GIFTS',
  SET_GIFTS = '@gifts/SET_GIFTS',
  SET_GIFTS_REQUEST_STATUS = '@gifts/SET_GIFTS_REQUEST_STATUS',
  REMOVE_GIFT = '@gifts/REMOVE_GIFT',
  CLEAR_GIFTS = '@gifts/CLEAR_GIFTS',
  GET_GIFT_COLLECT_EXTRA_CASHBACK = '@gifts/GET_GIFT_COLLECT_EXTRA_CASHBACK',
  GET_GIFT_ACCEPT = '@gifts/GET_GIFT_ACCEPT',
  GET_GIFT_CART_DEPOSIT_GIFT = '@gifts/GET_GIFT_CART_DEPOSIT_GIFT',
  SET_GIFT_CART_DEPOSIT_GIFT_STATUS = '@gifts/SET_GIFT_CART_DEPOSIT_GIFT_STATUS',
  SET_GIFT_CART_BONUS = '@gifts/SET_GIFT_CART_BONUS',
  CONFIRM_GIFT_CART_BONUS = '@gifts/CONFIRM_GIFT_CART_BONUS',
  UNDO_GIFT_CART_BONUS = '@gifts/UNDO_GIFT_CART_BONUS',
  SHOW_DIALOG_ABOUT_FORGOTTEN_GIFTS = '@gifts/SHOW_DIALOG_ABOUT_FORGOTTEN_GIFTS',
}

export enum EPromoWebsocketActionType {
  WS_PROMO_EXTRA_CASHBACK_PRESENT = '@promo/WS_PROMO_EXTRA_CASHBACK_PRESENT',
  WS_PROMO_USER_GIFTS_UPDATED = '@promo/WS_PROMO_USER_GIFTS_UPDATED',
  WS_PROMO_NAVIGATE_TO_PROMO = '@promo/WS_PROMO_NAVIGATE_TO_PROMO',
  WS_PROMO_USER_PRESENT_UNAVAILABLE = '@promo/WS_PROMO_USER_PRESENT_UNAVAILABLE',
  WS_PROMO_USER_CONFIRM_REQUIRED = '@promo/WS_PROMO_USER_CONFIRM_REQUIRED',
  WS_PROMO_GIFT_CONDITION_ERROR = '@promo/WS_PROMO_GIFT_CONDITION_ERROR',
  WS_PROMO_USER_ACCEPT_FREESPIN_ERROR = '@promo/WS_PROMO_USER_ACCEPT_FREESPIN_ERROR',
  WS_PROMO_USER_CASH_BONUS_PRESENT_ACTIVATED = '@promo/WS_PROMO_USER_CASH_BONUS_PRESENT_ACTIVATED',
  WS_PROMO_USER_FREESPIN_PRESENT_ACTIVATED = '@promo/WS_PROMO_USER_FREESPIN_PRESENT_ACTIVATED',
  WS_PROMO_CASHBONUS_CONDITION_SPORTS_ERROR = '@promo/WS_PROMO_CASHBONUS_CONDITION_SPORTS_ERROR',
  WS_PROMO_CASHBONUS_WITHOUT_SPORTS_SETTING_ERROR = '@promo/WS_PROMO_CASHBONUS_WITHOUT_SPORTS_SETTING_ERROR',
  WS_PROMO_CASHBONUS_CONDITION_SPORTS_AMOUNT_ERROR = '@promo/WS_PROMO_CASHBONUS_CONDITION_SPORTS_AMOUNT_ERROR',
  WS_PROMO_CASHBONUS_CONDITION_WAGERING_SNR_ERROR = '@promo/WS_PROMO_CASHBONUS_CONDITION_WAGERING_SNR_ERROR',
  WS_PROMO_INSUFFICIENT_FUNDS_SNR_ERROR = '@promo/WS_PROMO_INSUFFICIENT_FUNDS_SNR_ERROR',
  WS_PROMO_BANNED_MESSAGE = '@promo/WS_PROMO_BANNED_MESSAGE',
  WS_PROMO_NOT_BANNED_MESSAGE = '@promo/WS_PROMO_NOT_BANNED_MESSAGE',
  WS_GIFT_TOURNAMENT_BOOSTER_PRESENT_ACTIVATED = '@promo/WS_GIFT_TOURNAMENT_BOOSTER_PRESENT_ACTIVATED',
  WS_ACTIVE_BONUS_WAGER_PERCENT = '@promo/WS_ACTIVE_BONUS_WAGER_PERCENT',
  WS_ACTIVE_BONUS_CANCELED_MIN_BONUS = '@promo/WS_ACTIVE_BONUS_CANCELED_MIN_BONUS',
}

export { getGiftsAction, refreshGiftsAction } from './firstBundle';

/**
 * The list and `allowPresents` travel together, so both can be stored in one step and never come
 * from different responses.
 */
export const setGiftsAction = defineAction(
  EUserGiftsActionTypes.SET_GIFTS,
  (gifts: Gift[], allowPresents: boolean) => ({ gifts, allowPresents }),
);

/**
 * Separate from the list, so a status can change while the gifts stay as they are, for instance
 * when a request starts or fails.
 */
export const setGiftsRequestStatusAction = defineAction(
  EUserGiftsActionTypes.SET_GIFTS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const removeGiftAction = defineAction(EUserGiftsActionTypes.REMOVE_GIFT, (giftId: Id) => ({ giftId }), {
  // A list that was requested before the removal may arrive after it, and still contain the gift.
  reapplyAfterOlderResponses: true,
});

/**
 * Takes no arguments: it applies to the gifts as a whole, where `removeGiftAction` names a single
 * one.
 */
export const clearGifts = defineAction(EUserGiftsActionTypes.CLEAR_GIFTS);

/**
 * Needs the id alone. Unlike `getGiftAcceptAction` it takes no callback, so a caller can't learn
 * the outcome through the action.
 */
export const getGiftCollectExtraCashback = defineAction(
  EUserGiftsActionTypes.GET_GIFT_COLLECT_EXTRA_CASHBACK,
  (giftId: Id) => ({ giftId }),
);

/** Activates a gift. */
export const getGiftAcceptAction = defineAction(
  EUserGiftsActionTypes.GET_GIFT_ACCEPT,
  (giftId: Id, giftType: GiftType, cb?: (status: ERequestStatus) => void) => ({ giftId, giftType, cb }),
);

/** Puts a gift into the deposit cart ("set") or removes it ("unset"). */
export const getGiftCartDepositGiftAction = defineAction(
  EUserGiftsActionTypes.GET_GIFT_CART_DEPOSIT_GIFT,
  (giftId: Id, giftType: GiftType, status: 'set' | 'unset', cb?: () => void) => ({ giftId, giftType, status, cb }),
);

/**
 * Names neither a gift nor a slot, so overlapping cart requests can't be told apart by this
 * status.
 */
export const setGiftCartDepositGiftStatusAction = defineAction(
  EUserGiftsActionTypes.SET_GIFT_CART_DEPOSIT_GIFT_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Selects a gift for a slot of the cart, but doesn't tell the server. */
export const setGiftCartBonusAction = defineAction(
  EUserGiftsActionTypes.SET_GIFT_CART_BONUS,
  (giftId: Id | undefined, bonusType: GiftCartSlot) => ({ giftId, bonusType }),
  { reapplyAfterOlderResponses: true },
);

/**
 * Takes the same arguments as `setGiftCartBonusAction`, but makes the selection the one an undo
 * returns to. If gift 5 is confirmed and gift 8 then selected, an undo brings back 5; once 8 is
 * confirmed too, it brings back 8. An undefined id stands for a slot without a gift. It is applied
 * again after a late response, as that may still hold the earlier confirmation.
 */
export const confirmGiftCartBonusAction = defineAction(
  EUserGiftsActionTypes.CONFIRM_GIFT_CART_BONUS,
  (giftId: Id | undefined, bonusType: GiftCartSlot) => ({ giftId, bonusType }),
  { reapplyAfterOlderResponses: true },
);

/** Reverts a slot to the selection that the server has confirmed last. */
export const undoGiftCartBonusAction = defineAction(
  EUserGiftsActionTypes.UNDO_GIFT_CART_BONUS,
  (bonusType: GiftCartSlot) => ({ bonusType }),
  { reapplyAfterOlderResponses: true },
);

/** Opens a modal if the player has made the deposit for a gift but hasn't activated it yet. */
export const showDialogAboutForgottenGiftsAction = defineAction(
  EUserGiftsActionTypes.SHOW_DIALOG_ABOUT_FORGOTTEN_GIFTS,
  (afterSetGifts = false) => ({ afterSetGifts }),
);

/**
 * A message can arrive while an older request is still running. That response doesn't know of the
 * cashback yet, so the action is applied again on top of it.
 */
export const wsGiftExtraCashbackPresentAction = defineAction(
  EPromoWebsocketActionType.WS_PROMO_EXTRA_CASHBACK_PRESENT,
  (data: ExtraCashback) => ({ data }),
  { reapplyAfterOlderResponses: true },
);

/**
 * The condition is typed as a plain string, so the compiler won't notice a value that a handler
 * doesn't know.
 */
export const wsPromoGiftConditionError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_GIFT_CONDITION_ERROR,
  (data: { condition: string }) => ({ data }),
);

/**
 * Not applied again after a late response, unlike the cashback message above.
 */
export const wsPromoUserGiftsUpdated = defineAction(
  EPromoWebsocketActionType.WS_PROMO_USER_GIFTS_UPDATED,
  (data: UpdatedGifts) => ({ data }),
);

/**
 * Carries the same type of data as `wsPromoUserFreespinPresentActivated`, so a change to
 * `PromoRedirect` affects both.
 */
export const wsPromoNavigateToPromo = defineAction(
  EPromoWebsocketActionType.WS_PROMO_NAVIGATE_TO_PROMO,
  (data: PromoRedirect) => ({ data }),
);

/**
 * Carries no data, so a handler can't tell from it which gift is meant.
 */
export const wsPromoUserPresentUnavailable = defineAction(EPromoWebsocketActionType.WS_PROMO_USER_PRESENT_UNAVAILABLE);

/**
 * Also without data: whatever has to be confirmed must be known from elsewhere.
 */
export const wsPromoUserConfirmRequired = defineAction(EPromoWebsocketActionType.WS_PROMO_USER_CONFIRM_REQUIRED);

/**
 * The only creator here that carries a `MissingDeposit`; the other error messages have another
 * type of data or none.
 */
export const wsPromoUserAcceptFreespinError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_USER_ACCEPT_FREESPIN_ERROR,
  (data: MissingDeposit) => ({ data }),
);

/**
 * The creator's name is spelled `Csh`, while its type has CASH, so a search for one doesn't find
 * the other. Its data is an `ActivatedGift`, unlike that of the free spin message below.
 */
export const wsPromoUserCshBonusPresentActivated = defineAction(
  EPromoWebsocketActionType.WS_PROMO_USER_CASH_BONUS_PRESENT_ACTIVATED,
  (data: ActivatedGift) => ({ data }),
);

export const wsPromoUserFreespinPresentActivated = defineAction(
  EPromoWebsocketActionType.WS_PROMO_USER_FREESPIN_PRESENT_ACTIVATED,
  (data: PromoRedirect) => ({ data }),
);

/**
 * Three messages about sports conditions follow each other, each with different data: a
 * `SportsCondition` here, nothing in the next, and a single amount in the last.
 */
export const wsPromoCashbonusConditionSportsError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_CASHBONUS_CONDITION_SPORTS_ERROR,
  (data: SportsCondition) => ({ data }),
);

export const wsPromoCashbonusWithoutSportsSettingError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_CASHBONUS_WITHOUT_SPORTS_SETTING_ERROR,
);

/**
 * The field keeps the snake case of `bet_amount`, so handlers must read it under that name. The
 * type says nothing about the unit.
 */
export const wsPromoCashbonusConditionSportsAmountError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_CASHBONUS_CONDITION_SPORTS_AMOUNT_ERROR,
  (data: { bet_amount: number }) => ({ data }),
);

/**
 * This and the next action have nothing but their type to tell them apart, so a text shown for
 * them can't include an amount from the message.
 */
export const wsPromoCashbonusConditionWageringSnrError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_CASHBONUS_CONDITION_WAGERING_SNR_ERROR,
);

export const wsPromoInsufficientFundsSnrError = defineAction(
  EPromoWebsocketActionType.WS_PROMO_INSUFFICIENT_FUNDS_SNR_ERROR,
);

/**
 * Banned and not banned are two actions without data rather than one with a flag, so a handler for
 * both has to listen to both types.
 */
export const wsPromoBannedMessage = defineAction(EPromoWebsocketActionType.WS_PROMO_BANNED_MESSAGE);

export const wsPromoNotBannedMessage = defineAction(EPromoWebsocketActionType.WS_PROMO_NOT_BANNED_MESSAGE);

/**
 * Progress that arrives during an older request is newer than that request's response. Applying it
 * again keeps the percentage from jumping back: if 40 is pushed while a response with 35 is on its
 * way, 40 remains.
 */
export const wsActiveBonusWagerPercent = defineAction(
  EPromoWebsocketActionType.WS_ACTIVE_BONUS_WAGER_PERCENT,
  (data: WagerProgress) => ({ data }),
  { reapplyAfterOlderResponses: true },
);

/** Nothing reads `data`: the bonuses are fetched again. */
export const wsActiveBonusCanceledMinBonus = defineAction(
  EPromoWebsocketActionType.WS_ACTIVE_BONUS_CANCELED_MIN_BONUS,
  (data: unknown = {}) => ({ data }),
);
