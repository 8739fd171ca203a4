/*
 * Declares the typed name and parameters of the tournament table modal, with hooks that show and
 * hide modals.
 */
import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const ETournamentsModalNames = {
  tournamentTable: modalName<{ slug: string; leaderboardTypes?: string[] }>('tournamentTable'),
};

export const useTournamentsModal = creatorShowModalHook();
export const useTournamentsModalClose = creatorHideModalHook();
