import {
  creatorHideNotificationHook,
  creatorSagaNotification,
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

export const useBonusCodeNotificationClose = creatorHideNotificationHook();
export const sagaBonusCodeNotification = creatorSagaNotification();
