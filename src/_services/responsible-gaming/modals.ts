import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const EResponsibleGamingModalNames = {
  passwordCheckModal: 'passwordCheckModal',
  gameRealityCheckModal: 'gameRealityCheckModal',
  responsibleGamingReminderModal: modalName('responsibleGamingReminderModal'),
};

export const useResponsibleGamingModal = creatorShowModalHook();
export const useResponsibleGamingModalClose = creatorHideModalHook();
export const sagaResponsibleGamingModal = creatorSagaModal();
