import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EContestsNotificationNames {
  userContestQualifiedAlert = 'userContestQualifiedAlert',
}

export const useContestsNotification = creatorShowNotificationHook();
export const useContestsNotificationClose = creatorHideNotificationHook();
export const sagaContestsNotification = creatorSagaNotification();
export const sagaContestsNotificationClose = creatorSagaNotificationClose();
