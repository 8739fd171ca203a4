/*
 * Defines the names of the game notifications, and the hooks and action creators that show or
 * close them.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The type argument declares the settings that a notification needs: here, the text about an
 * unsupported currency needs `gameCurrency`.
 */
export const EPlayGamesNotificationNames = {
  gameNotPlayableWithBonusAlert: notificationName('gameNotPlayableWithBonusAlert'),
  gameNotPlayable: notificationName('gameNotPlayable'),
  realGameStarted: notificationName('realGameStarted'),
  gameNotPlayableWithGameCurrencyAlert: notificationName<{ gameCurrency: string }>(
    'gameNotPlayableWithGameCurrencyAlert',
  ),
};

export const usePlayGamesNotification = creatorShowNotificationHook();
export const usePlayGamesNotificationClose = creatorHideNotificationHook();
export const sagaPlayGamesNotification = creatorSagaNotification();
export const sagaPlayGamesNotificationClose = creatorSagaNotificationClose();
