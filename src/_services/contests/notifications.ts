/*
 * Names the notifications of contests and creates the functions that show and close them, as hooks
 * for components and as helpers for sagas.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The type argument sets what the alert receives: a name already reduced to one text, and the slug
 * for its link.
 */
export const EContestsNotificationNames = {
  userContestQualifiedAlert: notificationName<{ name: string; slug: string }>('userContestQualifiedAlert'),
};

/** @public Not used yet. */
export const useContestsNotification = creatorShowNotificationHook();
export const useContestsNotificationClose = creatorHideNotificationHook();
export const sagaContestsNotification = creatorSagaNotification();
/** @public Not used yet. */
export const sagaContestsNotificationClose = creatorSagaNotificationClose();
