import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';

export interface GameCurrencySelectorSettings {
  /** Hides the close button: the player has to choose a currency or leave the game. */
  hideClose?: boolean;
  /** Disables the save button while the current currency is selected. */
  blockSaveOnSameCurrency?: boolean;
}

export const EPlayGamesModalNames = {
  gameCurrencySelector: modalName<GameCurrencySelectorSettings>('gameCurrencySelector', {
    survivesCurrencyChange: true,
  }),
  gameCurrencyNotChosenModal: modalName('gameCurrencyNotChosenModal', { survivesCurrencyChange: true }),
};

export const usePlayGamesModal = creatorShowModalHook();
export const usePlayGamesModalClose = creatorHideModalHook();
export const sagaPlayGamesModal = creatorSagaModal();
