import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  notificationName,
} from '@/system/notifications/creators';

export const EContestsNotificationNames = {
  userContestQualifiedAlert: notificationName<{ name: string; slug: string }>('userContestQualifiedAlert'),
};

export const useContestsNotificationClose = creatorHideNotificationHook();
export const sagaContestsNotification = creatorSagaNotification();
