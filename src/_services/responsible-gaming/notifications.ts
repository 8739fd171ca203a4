import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EResponsibleGamingNotificationNames {
  userUpdateLimitSuccess = 'userUpdateLimitSuccess',
  userConfirmLimitSuccess = 'userConfirmLimitSuccess',
  userUpdateLimitError = 'userUpdateLimitError',
  userRemoveLimitSuccess = 'userRemoveLimitSuccess',
  userLimitTakeBreakMaxWeeks = 'userLimitTakeBreakMaxWeeks',
  userNetDepositError = 'userNetDepositError',
  userLimitsPaymentDeclinedDuePauseMyPlay = 'userLimitsPaymentDeclinedDuePauseMyPlay',
  userLimitsPaymentDeclinedDueLimit = 'userLimitsPaymentDeclinedDueLimit',
  userLimitsPaymentDeclinedDueAdminLimit = 'userLimitsPaymentDeclinedDueAdminLimit',
  userLimitsIncreaseSpendLimit = 'userLimitsIncreaseSpendLimit',
  gameRealityCheckAlert = 'gameRealityCheckAlert',
}

export const useResponsibleGamingNotification = creatorShowNotificationHook();
export const useResponsibleGamingNotificationClose = creatorHideNotificationHook();
export const sagaResponsibleGamingNotification = creatorSagaNotification();
export const sagaResponsibleGamingNotificationClose = creatorSagaNotificationClose();
