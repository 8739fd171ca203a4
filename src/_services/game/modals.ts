import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';

export interface GameCurrencySelectorSettings {
  /** The player has to choose, or to leave the game. */
  hideClose?: boolean;
  /** Another currency than the present one has to be chosen. */
  blockSaveOnSameCurrency?: boolean;
}

export const EPlayGamesModalNames = {
  gameCurrencySelector: modalName<GameCurrencySelectorSettings>('gameCurrencySelector', { inAnyCurrency: true }),
  gameCurrencyNotChosenModal: modalName('gameCurrencyNotChosenModal', { inAnyCurrency: true }),
};

export const usePlayGamesModal = creatorShowModalHook();
export const usePlayGamesModalClose = creatorHideModalHook();
export const sagaPlayGamesModal = creatorSagaModal();
