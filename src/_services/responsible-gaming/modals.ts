/*
 * Defines the names of the responsible gaming modals, with the settings each one takes, and
 * creates the hooks and the saga helper that show or hide them.
 */
import { creatorHideModalHook, creatorSagaModal, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { RealityCheckData } from './records';

/**
 * Each key repeats the name passed to `modalName`, and the registry uses the same keys.
 */
export const EResponsibleGamingModalNames = {
  passwordCheckModal: modalName<{ onMatchSuccess: () => Promise<unknown> }>('passwordCheckModal', {
    survivesCurrencyChange: true,
  }),
  gameRealityCheckModal: modalName<{ realityCheckData?: RealityCheckData }>('gameRealityCheckModal', {
    survivesCurrencyChange: true,
  }),
  responsibleGamingReminderModal: modalName('responsibleGamingReminderModal', { survivesCurrencyChange: true }),
};

export const useResponsibleGamingModal = creatorShowModalHook();
export const useResponsibleGamingModalClose = creatorHideModalHook();
export const sagaResponsibleGamingModal = creatorSagaModal();
