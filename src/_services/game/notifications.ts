import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EPlayGamesNotificationNames {
  gameNotPlayableWithBonusAlert = 'gameNotPlayableWithBonusAlert',
  gameNotPlayable = 'gameNotPlayable',
  gameNotPlayableWithGameCurrencyAlert = 'gameNotPlayableWithGameCurrencyAlert',
}

export const usePlayGamesNotification = creatorShowNotificationHook();
export const usePlayGamesNotificationClose = creatorHideNotificationHook();
export const sagaPlayGamesNotification = creatorSagaNotification();
export const sagaPlayGamesNotificationClose = creatorSagaNotificationClose();
