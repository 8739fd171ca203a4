/*
 * Gathers the APIs, reducers and sagas of the game pages into one feature object, and registers
 * the components of the currency modals and the texts of the game notices. The object is passive
 * data, whereas both registrations run as soon as the module is imported.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { AchievementsAPI } from './achievements/api';
import { achievementsEventActionMap } from './achievements/events';
import { achievementsReducers } from './achievements/reducer';
import { achievementsSaga } from './achievements/sagas';
import { GameAPI } from './api';
import { GameCurrencyNotChosenModal } from './currency/GameCurrencyNotChosenModal';
import { GameCurrencySelectorModal } from './currency/GameCurrencySelectorModal';
import { EPlayGamesModalNames } from './modals';
import { gameNative } from './native/reducer';
import { gameNativeSaga } from './native/sagas';
import { EPlayGamesNotificationNames } from './notifications';
import { gameReducers } from './reducer';
import { gameSaga } from './sagas';
import { SeoApi } from './seo/api';
import { seoReducer } from './seo/reducer';
import { seoSaga } from './seo/sagas';

/**
 * The reducer keys become names in the store, so the tests read `state().game`. `satisfies` checks
 * the shape but keeps the exact types of the members.
 */
export const game = {
  api: { Game: GameAPI, PromoAchievements: AchievementsAPI, SEO: SeoApi },
  reducers: { gameNative, game: gameReducers, achievements: achievementsReducers, SEO: seoReducer },
  sagas: [gameNativeSaga, gameSaga, achievementsSaga, seoSaga],
  signedInOnlyEvents: achievementsEventActionMap,
} satisfies Feature;

RegisterModal(EPlayGamesModalNames, {
  gameCurrencySelector: GameCurrencySelectorModal,
  gameCurrencyNotChosenModal: GameCurrencyNotChosenModal,
});

RegisterNotification(EPlayGamesNotificationNames, {
  messages: {
    gameNotPlayableWithBonusAlert: (t) => t('Warning! This game can not be played when you have a bonus active'),
    gameNotPlayable: (t) => t('This game is not available.'),
    // Joins three short translations; in English it reads "Play Demo: unavailable. Play for Real."
    realGameStarted: (t) => `${t('Play Demo')}: ${t('unavailable')}. ${t('Play for Real')}.`,
    // The key `game_currency` must match the placeholder in the text, while `gameCurrency` comes
    // from whoever shows the notice.
    gameNotPlayableWithGameCurrencyAlert: (t, { gameCurrency }) =>
      t("This game doesn't support {{game_currency}} currency. Please select different game currency.", {
        game_currency: gameCurrency,
      }),
  },
});
