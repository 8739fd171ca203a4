import { wsGiftTournamentBoosterPresentActivatedAction } from '@/_services/tournaments/actions';
import { number, record, text } from '@/core/http/readers';
import { type EventActionMap, event, eventWithOptionalData } from '@/core/realtime/types';
import {
  wsActiveBonusCanceledMinBonus,
  wsActiveBonusWagerPercent,
  wsGiftExtraCashbackPresentAction,
  wsPromoBannedMessage,
  wsPromoCashbonusConditionSportsAmountError,
  wsPromoCashbonusConditionSportsError,
  wsPromoCashbonusConditionWageringSnrError,
  wsPromoCashbonusWithoutSportsSettingError,
  wsPromoGiftConditionError,
  wsPromoInsufficientFundsSnrError,
  wsPromoNavigateToPromo,
  wsPromoNotBannedMessage,
  wsPromoUserAcceptFreespinError,
  wsPromoUserConfirmRequired,
  wsPromoUserCshBonusPresentActivated,
  wsPromoUserFreespinPresentActivated,
  wsPromoUserGiftsUpdated,
  wsPromoUserPresentUnavailable,
} from './actions';
import { activatedGift } from './active-bonuses/records';
import { extraCashback, missingDeposit, promoRedirect, sportsCondition, updatedGifts, wagerProgress } from './records';

export enum EPromoWebsocketEvent {
  PROMO_EXTRA_CASHBACK_PRESENT = 'extra_cashback_present',
  PROMO_GIFT_CONDITION_ERROR = 'gift_condition_error',
  PROMO_USER_GIFTS_UPDATED = 'user_gifts_updated',
  PROMO_USER_FREESPIN_PRESENT = 'user_freespin_present',
  PROMO_USER_CASH_BONUS_PRESENT = 'user_cash_bonus_present',
  PROMO_USER_PRESENT_REMOVED = 'user_present_removed',
  PROMO_USER_PRESENT_UNAVAILABLE = 'user_present_unavailable',
  PROMO_USER_CONFIRM_REQUIRED = 'user_confirm_required',
  PROMO_USER_ACCEPT_FREESPIN_ERROR = 'user_accept_freespin_error',
  PROMO_USER_CASH_BONUS_PRESENT_ACTIVATED = 'user_cash_bonus_present_activated',
  PROMO_USER_FREESPIN_PRESENT_ACTIVATED = 'user_freespin_present_activated',
  PROMO_CASHBONUS_CONDITION_SPORTS_ERROR = 'cashbonus_condition_sports_error',
  PROMO_CASHBONUS_WITHOUT_SPORTS_SETTING_ERROR = 'cashbonus_without_sports_setting_error',
  PROMO_CASHBONUS_CONDITION_SPORTS_AMOUNT_ERROR = 'cashbonus_condition_sports_amount_error',
  /** SNR: a risk-free bet. */
  PROMO_CASHBONUS_CONDITION_WAGERING_SNR_ERROR = 'cashbonus_condition_wagering_snr_error',
  PROMO_INSUFFICIENT_FUNDS_SNR_ERROR = 'insufficient_funds_snr_error',
  PROMO_BANNED_MESSAGE = 'user_promo_banned_message',
  PROMO_NOT_BANNED_MESSAGE = 'user_promo_not_banned_message',
  PROMO_TOURNAMENT_BOOSTER_PRESENT_ACTIVATED = 'user_tournament_booster_present_activated',
  ACTIVE_BONUS_WAGER_PERCENT = 'wager_percent',
  ACTIVE_BONUS_CANCELED_MIN_BONUS = 'canceled_minbonus',
}

export const promoEventActionMap: EventActionMap = {
  [EPromoWebsocketEvent.PROMO_EXTRA_CASHBACK_PRESENT]: event(extraCashback, wsGiftExtraCashbackPresentAction),
  [EPromoWebsocketEvent.PROMO_GIFT_CONDITION_ERROR]: event(record({ condition: text('') }), wsPromoGiftConditionError),
  [EPromoWebsocketEvent.PROMO_USER_GIFTS_UPDATED]: eventWithOptionalData(updatedGifts, wsPromoUserGiftsUpdated),
  // New and removed gifts have the same action: it reloads the gifts, and may open the promotions page.
  [EPromoWebsocketEvent.PROMO_USER_FREESPIN_PRESENT]: eventWithOptionalData(promoRedirect, wsPromoNavigateToPromo),
  [EPromoWebsocketEvent.PROMO_USER_CASH_BONUS_PRESENT]: eventWithOptionalData(promoRedirect, wsPromoNavigateToPromo),
  [EPromoWebsocketEvent.PROMO_USER_PRESENT_REMOVED]: eventWithOptionalData(promoRedirect, wsPromoNavigateToPromo),
  [EPromoWebsocketEvent.PROMO_USER_PRESENT_UNAVAILABLE]: wsPromoUserPresentUnavailable,
  [EPromoWebsocketEvent.PROMO_USER_CONFIRM_REQUIRED]: wsPromoUserConfirmRequired,
  [EPromoWebsocketEvent.PROMO_USER_ACCEPT_FREESPIN_ERROR]: event(missingDeposit, wsPromoUserAcceptFreespinError),
  [EPromoWebsocketEvent.PROMO_USER_CASH_BONUS_PRESENT_ACTIVATED]: event(
    activatedGift,
    wsPromoUserCshBonusPresentActivated,
  ),
  [EPromoWebsocketEvent.PROMO_USER_FREESPIN_PRESENT_ACTIVATED]: eventWithOptionalData(
    promoRedirect,
    wsPromoUserFreespinPresentActivated,
  ),
  [EPromoWebsocketEvent.PROMO_CASHBONUS_CONDITION_SPORTS_ERROR]: event(
    sportsCondition,
    wsPromoCashbonusConditionSportsError,
  ),
  [EPromoWebsocketEvent.PROMO_CASHBONUS_WITHOUT_SPORTS_SETTING_ERROR]: wsPromoCashbonusWithoutSportsSettingError,
  [EPromoWebsocketEvent.PROMO_CASHBONUS_CONDITION_SPORTS_AMOUNT_ERROR]: event(
    record({ bet_amount: number(0) }),
    wsPromoCashbonusConditionSportsAmountError,
  ),
  [EPromoWebsocketEvent.PROMO_CASHBONUS_CONDITION_WAGERING_SNR_ERROR]: wsPromoCashbonusConditionWageringSnrError,
  [EPromoWebsocketEvent.PROMO_INSUFFICIENT_FUNDS_SNR_ERROR]: wsPromoInsufficientFundsSnrError,
  [EPromoWebsocketEvent.PROMO_BANNED_MESSAGE]: wsPromoBannedMessage,
  [EPromoWebsocketEvent.PROMO_NOT_BANNED_MESSAGE]: wsPromoNotBannedMessage,
  [EPromoWebsocketEvent.PROMO_TOURNAMENT_BOOSTER_PRESENT_ACTIVATED]: event(
    record({ multiplier: number(0), hours: number(0) }),
    wsGiftTournamentBoosterPresentActivatedAction,
  ),
  [EPromoWebsocketEvent.ACTIVE_BONUS_WAGER_PERCENT]: event(wagerProgress, wsActiveBonusWagerPercent),
  [EPromoWebsocketEvent.ACTIVE_BONUS_CANCELED_MIN_BONUS]: wsActiveBonusCanceledMinBonus,
};
