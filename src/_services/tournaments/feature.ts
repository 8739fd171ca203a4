import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { Tournaments } from './api';
import { tournamentsEventActionMap } from './events';
import { ETournamentsModalNames } from './modals';
import { tournamentsSaga } from './sagas';
import { TournamentTableModal } from './screens/table/TournamentTableModal';

export const tournaments = {
  api: { Tournaments },
  sagas: tournamentsSaga,
  events: tournamentsEventActionMap,
} satisfies Feature;

RegisterModal(ETournamentsModalNames, { tournamentTable: TournamentTableModal });
