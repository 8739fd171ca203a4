import { type EventActionMap, event } from '@/core/realtime/types';
import { updateWSTournamentLeaderboard, updateWSTournamentPrizeFund, updateWSTournamentTrigger } from './actions';
import { leaderboardEvent, prizeFundEvent, triggerEvent } from './records';

export enum TournamentsWebsocketEvent {
  TOURNAMENTS_UPDATE_TOURNAMENT_LEADERBOARD = 'tournament_update_leaderboard',
  TOURNAMENTS_UPDATE_PROGRESS_BAR = 'tournament_update_progress_bar',
  TOURNAMENTS_CHANGE_PRIZE_FUND = 'change_prize_fund',
}

export const tournamentsEventActionMap: EventActionMap = {
  [TournamentsWebsocketEvent.TOURNAMENTS_UPDATE_TOURNAMENT_LEADERBOARD]: event(
    leaderboardEvent,
    updateWSTournamentLeaderboard,
  ),
  [TournamentsWebsocketEvent.TOURNAMENTS_UPDATE_PROGRESS_BAR]: event(triggerEvent, updateWSTournamentTrigger),
  [TournamentsWebsocketEvent.TOURNAMENTS_CHANGE_PRIZE_FUND]: event(prizeFundEvent, updateWSTournamentPrizeFund),
};
