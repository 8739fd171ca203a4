import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook } from '@/system/modals/creators';

export enum EResponsibleGamingModalNames {
  passwordCheckModal = 'passwordCheckModal',
  gameRealityCheckModal = 'gameRealityCheckModal',
  responsibleGamingReminderModal = 'responsibleGamingReminderModal',
}

export const useResponsibleGamingModal = creatorShowModalHook();
export const useResponsibleGamingModalClose = creatorHideModalHook();
export const sagaResponsibleGamingModal = creatorSagaModal();
