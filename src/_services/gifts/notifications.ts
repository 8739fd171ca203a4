/*
 * Defines the names of the promo notifications, each with the type of its parameters, and the
 * helpers that show and close them from components and sagas. What a notification looks like is
 * registered separately under the same name, so code that raises one needs neither its text nor
 * its component. A new name therefore needs an entry in that registry too.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The limits on a bet, passed as raw values to the component that explains them. A `maxbetRaw` of
 * 500 means 5.00, so it must be converted before it is shown, unlike the `betAmount` below, which
 * is already a text.
 */
export interface BettingRule {
  /** In hundredths of the unit of the player's game currency. */
  maxbetRaw: number;
  /**
   * May be a text, so convert it before calculating with it or comparing it: as texts, '10' sorts
   * before '9'.
   */
  minCoeff: number | string;
  maxCoeff: number | string;
}

/**
 * The type argument is what a caller has to pass along. Keep it in step with the parameters that
 * the registered message or component reads. Names without one take no parameters of their own.
 */
export const EPromoNotificationNames = {
  promoGiftConditionPersonalityPhone: notificationName('promoGiftConditionPersonalityPhone'),
  promoGiftConditionPersonalityPersonality: notificationName('promoGiftConditionPersonalityPersonality'),
  promoGiftConditionPersonalityPhonePersonality: notificationName('promoGiftConditionPersonalityPhonePersonality'),
  promoGiftConditionPersonalityEmailAndPhonePersonality: notificationName(
    'promoGiftConditionPersonalityEmailAndPhonePersonality',
  ),
  promoGiftConditionPersonalityEmailPersonality: notificationName('promoGiftConditionPersonalityEmailPersonality'),
  promoGiftConditionPersonalityEmailOrPhonePersonality: notificationName(
    'promoGiftConditionPersonalityEmailOrPhonePersonality',
  ),
  promoGiftConditionPersonalityEmailAndPhoneAndPersonality: notificationName(
    'promoGiftConditionPersonalityEmailAndPhoneAndPersonality',
  ),
  promoPresentIsNotAvailable: notificationName('promoPresentIsNotAvailable'),
  promoMakeMinDeposit: notificationName('promoMakeMinDeposit'),
  promoMakeDepositAmount: notificationName<{ amount: string }>('promoMakeDepositAmount'),
  promoCashbonusConditionSportsError: notificationName<BettingRule>('promoCashbonusConditionSportsError'),
  promoCashbonusWithoutSportsSettingError: notificationName('promoCashbonusWithoutSportsSettingError'),
  promoCashbonusConditionSportsAmountError: notificationName<{ betAmount: string }>(
    'promoCashbonusConditionSportsAmountError',
  ),
  promoCashbonusConditionWageringSnrError: notificationName('promoCashbonusConditionWageringSnrError'),
  promoInsufficientFundsSnrError: notificationName('promoInsufficientFundsSnrError'),
  giftTournamentBoosterActivated: notificationName<{ multiplier: number; hours: number }>(
    'giftTournamentBoosterActivated',
  ),
  giftAreActive: notificationName('giftAreActive'),
  giftSportQuestAreActive: notificationName('giftSportQuestAreActive'),
  giftEmailRequireConfirm: notificationName('giftEmailRequireConfirm'),
  bonusHistoryNoBonuses: notificationName('bonusHistoryNoBonuses'),
  bonusHistoryTooSoon: notificationName('bonusHistoryTooSoon'),
  bonusHistoryRangeError: notificationName('bonusHistoryRangeError'),
  userBlockedPromoActive: notificationName('userBlockedPromoActive'),
};

/** @public Not used yet. */
export const usePromoNotification = creatorShowNotificationHook();
export const usePromoNotificationClose = creatorHideNotificationHook();
/**
 * For sagas, which can't call the hooks above.
 */
export const sagaPromoNotification = creatorSagaNotification();
export const sagaPromoNotificationClose = creatorSagaNotificationClose();
