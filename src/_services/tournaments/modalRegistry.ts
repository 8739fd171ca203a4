import { RegisterModal } from '@/system/modals/registry';
import { ETournamentsModalNames } from './modals';
import { TournamentTableModal } from './table/TournamentTableModal';

RegisterModal(ETournamentsModalNames, { tournamentTable: TournamentTableModal });
