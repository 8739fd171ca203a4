/*
 * Defines the names of the responsible gaming notifications and creates the helpers that show and
 * hide them from components and sagas. The type parameter of a name states which settings its
 * notification takes.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';
import type { RealityCheckData } from './records';

/**
 * Settings carry the values that vary, such as the `error` text that the limits saga passes with
 * `userUpdateLimitError`. Names without a type parameter, such as `userRemoveLimitSuccess`, are
 * sent with a status alone.
 */
export const EResponsibleGamingNotificationNames = {
  userUpdateLimitSuccess: notificationName('userUpdateLimitSuccess'),
  userConfirmLimitSuccess: notificationName('userConfirmLimitSuccess'),
  userUpdateLimitError: notificationName<{ error: string }>('userUpdateLimitError'),
  userRemoveLimitSuccess: notificationName('userRemoveLimitSuccess'),
  userLimitTakeBreakMaxWeeks: notificationName<{ regulation?: string }>('userLimitTakeBreakMaxWeeks'),
  userNetDepositError: notificationName<{ error: string }>('userNetDepositError'),
  userLimitsPaymentDeclinedDuePauseMyPlay: notificationName('userLimitsPaymentDeclinedDuePauseMyPlay'),
  userLimitsPaymentDeclinedDueLimit: notificationName<{ timePeriod: string; limitType: string }>(
    'userLimitsPaymentDeclinedDueLimit',
  ),
  userLimitsPaymentDeclinedDueAdminLimit: notificationName<{ support: string }>(
    'userLimitsPaymentDeclinedDueAdminLimit',
  ),
  userLimitsIncreaseSpendLimit: notificationName('userLimitsIncreaseSpendLimit'),
  gameRealityCheckAlert: notificationName<{ realityCheckData?: RealityCheckData }>('gameRealityCheckAlert'),
};

/** @public Not used yet. */
export const useResponsibleGamingNotification = creatorShowNotificationHook();
export const useResponsibleGamingNotificationClose = creatorHideNotificationHook();
/**
 * Calling this only creates the notice. The limits saga has to `put` the result, or hand it to
 * `createErrorHandler`.
 */
export const sagaResponsibleGamingNotification = creatorSagaNotification();
/** @public Not used yet. */
export const sagaResponsibleGamingNotificationClose = creatorSagaNotificationClose();
