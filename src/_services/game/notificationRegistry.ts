/*
 * Supplies the translated texts for the notifications about games that can't be played.
 */
import { RegisterNotification } from '@/system/notifications/registry';
import { EPlayGamesNotificationNames } from './notifications';

RegisterNotification(EPlayGamesNotificationNames, {
  messages: {
    gameNotPlayableWithBonusAlert: (t) => t('Warning! This game can not be played when you have a bonus active'),
    gameNotPlayable: (t) => t('This game is not available.'),
    // The setting `gameCurrency` is passed on as `game_currency`, because the translated text uses
    // that placeholder.
    gameNotPlayableWithGameCurrencyAlert: (t, { gameCurrency }) =>
      t("This game doesn't support {{game_currency}} currency. Please select different game currency.", {
        game_currency: gameCurrency,
      }),
  },
});
