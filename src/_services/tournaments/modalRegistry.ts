import { placeholder } from '@/system/modals/placeholder';
import { RegisterModal } from '@/system/modals/registry';
import { ETournamentsModalNames } from './modals';

RegisterModal(ETournamentsModalNames, {
  tournamentTable: placeholder('Leaderboard'),
});
