import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EPromoNotificationNames {
  promoGiftConditionPersonalityPhone = 'promoGiftConditionPersonalityPhone',
  promoGiftConditionPersonalityPersonality = 'promoGiftConditionPersonalityPersonality',
  promoGiftConditionPersonalityPhonePersonality = 'promoGiftConditionPersonalityPhonePersonality',
  promoGiftConditionPersonalityEmailAndPhonePersonality = 'promoGiftConditionPersonalityEmailAndPhonePersonality',
  promoGiftConditionPersonalityEmailPersonality = 'promoGiftConditionPersonalityEmailPersonality',
  promoGiftConditionPersonalityEmailOrPhonePersonality = 'promoGiftConditionPersonalityEmailOrPhonePersonality',
  promoGiftConditionPersonalityEmailAndPhoneAndPersonality = 'promoGiftConditionPersonalityEmailAndPhoneAndPersonality',
  promoPresentIsNotAvailable = 'promoPresentIsNotAvailable',
  promoMakeMinDeposit = 'promoMakeMinDeposit',
  promoMakeDepositAmount = 'promoMakeDepositAmount',
  promoCashbonusConditionSportsError = 'promoCashbonusConditionSportsError',
  promoCashbonusWithoutSportsSettingError = 'promoCashbonusWithoutSportsSettingError',
  promoCashbonusConditionSportsAmountError = 'promoCashbonusConditionSportsAmountError',
  promoCashbonusConditionWageringSnrError = 'promoCashbonusConditionWageringSnrError',
  promoInsufficientFundsSnrError = 'promoInsufficientFundsSnrError',
  giftTournamentBoosterActivated = 'giftTournamentBoosterActivated',
  giftAreActive = 'giftAreActive',
  giftSportQuestAreActive = 'giftSportQuestAreActive',
  giftEmailRequireConfirm = 'giftEmailRequireConfirm',
  bonusHistoryNoBonuses = 'bonusHistoryNoBonuses',
  bonusHistoryTooSoon = 'bonusHistoryTooSoon',
  bonusHistoryRangeError = 'bonusHistoryRangeError',
  userBlockedPromoActive = 'userBlockedPromoActive',
}

export const usePromoNotification = creatorShowNotificationHook();
export const usePromoNotificationClose = creatorHideNotificationHook();
export const sagaPromoNotification = creatorSagaNotification();
export const sagaPromoNotificationClose = creatorSagaNotificationClose();
