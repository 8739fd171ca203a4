import { EGameActionTypes } from '@/_services/games/play';
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type {
  TournamentLeaderboard,
  TournamentLeaderboardEvent,
  TournamentPrizeFundEvent,
  TournamentTriggerEvent,
} from './records';
import type { GameTournament, Tournament, TournamentPrize, TournamentSubscription } from './types';

export enum ETournamentsActionTypes {
  GET_TOURNAMENT_BY_SLUG = '@tournament_details/GET_TOURNAMENT_BY_SLUG',
  GET_LEADBOARD_BY_TOURNAMENT_SLUG = '@tournament_details/GET_LEADBOARD_BY_TOURNAMENT_SLUG',
  SET_LEADBOARD_BY_TOURNAMENT_SLUG = '@tournament_details/SET_LEADBOARD_BY_TOURNAMENT_SLUG',
  WS_TOURNAMENT_SUBSCRIPTION = '@tournament_details/WS_TOURNAMENT_SUBSCRIPTION',
  WS_TOURNAMENT_UNSUBSCRIPTION = '@tournament_details/WS_TOURNAMENT_UNSUBSCRIPTION',
  UPDATE_TOURNAMENT_PRIZE = '@tournament_details/UPDATE_TOURNAMENT_PRIZE',
  REMOVE_TOURNAMENT_BOOSTER = '@tournament_details/REMOVE_TOURNAMENT_BOOSTER',
  SET_TOURNAMENTS = '@tournament_details/SET_TOURNAMENTS',
  WS_TOURNAMENT_CHANGE_PRIZE = '@ws_tournament_details/WS_TOURNAMENT_CHANGE_PRIZE',
  WS_UPDATE_TOURNAMENT_TRIGGER = '@ws_tournament_details/WS_UPDATE_TOURNAMENT_TRIGGER',
  WS_UPDATE_TOURNAMENT_LEADERBOARD = '@ws_tournament_details/UPDATE_TOURNAMENT_LEADERBOARD',
  GET_TOURNAMENTS_LIST = '@all_promo/GET_TOURNAMENTS_LIST',
  SET_TOURNAMENTS_LIST = '@all_promo/SET_TOURNAMENTS_LIST',
}

export const getTournamentsList = defineAction(ETournamentsActionTypes.GET_TOURNAMENTS_LIST);

export const setTournamentsList = defineAction(
  ETournamentsActionTypes.SET_TOURNAMENTS_LIST,
  (tournaments: Tournament[]) => ({ tournaments }),
);

/** Without `date`, the server chooses the round. */
export const getTournamentBySlug = defineAction(
  ETournamentsActionTypes.GET_TOURNAMENT_BY_SLUG,
  (slug: string, date?: string) => ({ slug, date }),
);

/** Without `page` the server chooses the page. */
export const getLeadBoardByTournamentSlug = defineAction(
  ETournamentsActionTypes.GET_LEADBOARD_BY_TOURNAMENT_SLUG,
  (slug: string, page: number | undefined, leaderboard_type: string) => ({ slug, page, leaderboard_type }),
);

export const setLeadBoardByTournamentSlug = defineAction(
  ETournamentsActionTypes.SET_LEADBOARD_BY_TOURNAMENT_SLUG,
  (slug: string, leaderboard: TournamentLeaderboard, leaderboardType: string) => ({
    slug,
    leaderboard,
    leaderboardType,
  }),
  { reapplyAfterOlderResponses: true },
);

/** Removes the boosters of all games. */
export const removeTournamentBooster = defineAction(ETournamentsActionTypes.REMOVE_TOURNAMENT_BOOSTER);

/** Stores tournaments without adding them to the list of `setTournamentsList`. */
export const setTournaments = defineAction(
  ETournamentsActionTypes.SET_TOURNAMENTS,
  (tournaments: Tournament[]) => ({
    tournaments,
  }),
  { reapplyAfterOlderResponses: true },
);

export const updateTournamentPrize = defineAction(
  ETournamentsActionTypes.UPDATE_TOURNAMENT_PRIZE,
  (tournamentId: Id, tournamentData: TournamentPrize) => ({ tournamentId, tournamentData }),
  { reapplyAfterOlderResponses: true },
);

export const wsTournamentSubscription = defineAction(
  ETournamentsActionTypes.WS_TOURNAMENT_SUBSCRIPTION,
  (data: TournamentSubscription) => ({ data }),
);

/** `data` holds the ids of the rounds. */
export const wsTournamentUnsubscription = defineAction(
  ETournamentsActionTypes.WS_TOURNAMENT_UNSUBSCRIPTION,
  (data: Id[]) => ({ data }),
);

// Realtime events

export const updateWSTournamentLeaderboard = defineAction(
  ETournamentsActionTypes.WS_UPDATE_TOURNAMENT_LEADERBOARD,
  (data: TournamentLeaderboardEvent) => ({ data }),
);

/** Updates the player's progress in a round. */
export const updateWSTournamentTrigger = defineAction(
  ETournamentsActionTypes.WS_UPDATE_TOURNAMENT_TRIGGER,
  ({ tournament_id, trigger }: TournamentTriggerEvent) => ({ tournamentId: tournament_id, trigger }),
  { reapplyAfterOlderResponses: true },
);

export const updateWSTournamentPrizeFund = defineAction(
  ETournamentsActionTypes.WS_TOURNAMENT_CHANGE_PRIZE,
  (data: TournamentPrizeFundEvent) => ({ data }),
);

export const wsGiftTournamentBoosterPresentActivatedAction = defineAction(
  '@promo/WS_GIFT_TOURNAMENT_BOOSTER_PRESENT_ACTIVATED',
  (data: { multiplier: number; hours: number }) => ({ data }),
);

// Tournaments of a game

export const getTournamentsByGamesSlugs = defineAction(
  EGameActionTypes.GET_TOURNAMENTS_BY_GAMES_SLUGS,
  (slugs: string[]) => ({ slugs }),
);

export const setTournamentsByGamesSlugs = defineAction(
  EGameActionTypes.SET_TOURNAMENTS_BY_GAMES_SLUGS,
  (slugs: string[], tournamentsData: Record<string, GameTournament[]>) => ({ slugs, tournamentsData }),
);
