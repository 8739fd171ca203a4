/*
 * Ties the table component to its modal name as a side effect of being imported.
 */
import { RegisterModal } from '@/system/modals/registry';
import { ETournamentsModalNames } from './modals';
import { TournamentTableModal } from './screens/table/TournamentTableModal';

RegisterModal(ETournamentsModalNames, { tournamentTable: TournamentTableModal });
