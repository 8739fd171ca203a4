import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const EPlayGamesModalNames = {
  gameCurrencySelector: modalName('gameCurrencySelector'),
  gameCurrencyNotChosenModal: modalName('gameCurrencyNotChosenModal'),
};

export const usePlayGamesModal = creatorShowModalHook();
export const usePlayGamesModalClose = creatorHideModalHook();
export const sagaPlayGamesModal = creatorSagaModal();
