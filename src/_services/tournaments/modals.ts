import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export enum ETournamentsModalNames {
  tournamentTable = 'tournamentTable',
}

export const useTournamentsModal = creatorShowModalHook();
export const useTournamentsModalClose = creatorHideModalHook();
