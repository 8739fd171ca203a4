import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EBonusCodeNotificationNames {
  bonusCodeActivated = 'bonusCodeActivated',
  bonusCodeServerError = 'bonusCodeServerError',
}

export const useBonusCodeNotification = creatorShowNotificationHook();
export const useBonusCodeNotificationClose = creatorHideNotificationHook();
export const sagaBonusCodeNotification = creatorSagaNotification();
