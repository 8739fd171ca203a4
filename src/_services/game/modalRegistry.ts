/*
 * Registers the components of both game currency modals under their names. This happens on import;
 * nothing is exported.
 */
import { RegisterModal } from '@/system/modals/registry';
import { GameCurrencyNotChosenModal } from './currency/GameCurrencyNotChosenModal';
import { GameCurrencySelectorModal } from './currency/GameCurrencySelectorModal';
import { EPlayGamesModalNames } from './modals';

RegisterModal(EPlayGamesModalNames, {
  gameCurrencySelector: GameCurrencySelectorModal,
  gameCurrencyNotChosenModal: GameCurrencyNotChosenModal,
});
