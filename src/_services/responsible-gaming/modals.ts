import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { RealityCheckData } from './types';

export const EResponsibleGamingModalNames = {
  passwordCheckModal: modalName<{ onMatchSuccess: () => void }>('passwordCheckModal'),
  gameRealityCheckModal: modalName<{ realityCheckData?: RealityCheckData }>('gameRealityCheckModal'),
  responsibleGamingReminderModal: modalName('responsibleGamingReminderModal'),
};

export const useResponsibleGamingModal = creatorShowModalHook();
export const useResponsibleGamingModalClose = creatorHideModalHook();
export const sagaResponsibleGamingModal = creatorSagaModal();
