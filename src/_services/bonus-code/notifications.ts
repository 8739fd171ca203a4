import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

export interface CodeRefusal {
  /** Why the server refused the code. */
  message: string;
  /** What the player can do about it. */
  reason_cta?: { button: string; url?: string };
}

export const EBonusCodeNotificationNames = {
  bonusCodeActivated: notificationName('bonusCodeActivated'),
  bonusCodeServerError: notificationName<CodeRefusal>('bonusCodeServerError'),
};

/** @public */
export const useBonusCodeNotification = creatorShowNotificationHook();
export const useBonusCodeNotificationClose = creatorHideNotificationHook();
export const sagaBonusCodeNotification = creatorSagaNotification();
