import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook } from '@/system/modals/creators';

export enum EPlayGamesModalNames {
  gameCurrencySelector = 'gameCurrencySelector',
  gameCurrencyNotChosenModal = 'gameCurrencyNotChosenModal',
}

export const usePlayGamesModal = creatorShowModalHook();
export const usePlayGamesModalClose = creatorHideModalHook();
export const sagaPlayGamesModal = creatorSagaModal();
