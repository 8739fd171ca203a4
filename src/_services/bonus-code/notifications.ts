/*
 * Names the two bonus code notifications and creates the functions that show or hide them from
 * components and sagas. The type argument of `bonusCodeServerError` ties that name to `CodeError`
 * settings, while `bonusCodeActivated` is declared without any.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';
import type { CodeResponse } from './records';

export interface CodeError {
  /** Why the server has rejected the code. */
  message: string;
  reason_cta?: CodeResponse['reason_cta'];
}

export const EBonusCodeNotificationNames = {
  bonusCodeActivated: notificationName('bonusCodeActivated'),
  bonusCodeServerError: notificationName<CodeError>('bonusCodeServerError'),
};

/** @public Not used yet. */
export const useBonusCodeNotification = creatorShowNotificationHook();
export const useBonusCodeNotificationClose = creatorHideNotificationHook();
export const sagaBonusCodeNotification = creatorSagaNotification();
