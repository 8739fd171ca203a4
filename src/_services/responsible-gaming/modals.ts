import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { RealityCheckData } from './records';

export const EResponsibleGamingModalNames = {
  passwordCheckModal: modalName<{ onMatchSuccess: () => Promise<void> }>('passwordCheckModal', { inAnyCurrency: true }),
  gameRealityCheckModal: modalName<{ realityCheckData?: RealityCheckData }>('gameRealityCheckModal', {
    inAnyCurrency: true,
  }),
  responsibleGamingReminderModal: modalName('responsibleGamingReminderModal', { inAnyCurrency: true }),
};

export const useResponsibleGamingModal = creatorShowModalHook();
export const useResponsibleGamingModalClose = creatorHideModalHook();
export const sagaResponsibleGamingModal = creatorSagaModal();
