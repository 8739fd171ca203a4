import type { Contest } from '@/_services/contests/types';
import type { GameTournament } from '@/_services/tournaments/types';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EMultiGamesMode, GameData, PlayableGame } from './types';

export enum EGameActionTypes {
  GET_TOURNAMENTS_BY_GAMES_SLUGS = '@game/GET_TOURNAMENTS_BY_GAMES_SLUGS',
  SET_TOURNAMENTS_BY_GAMES_SLUGS = '@game/SET_TOURNAMENTS_BY_GAMES_SLUGS',
  GET_CONTESTS_BY_GAME_SLUGS = '@game/GET_CONTESTS_BY_GAME_SLUGS',
  SET_CONTESTS_BY_GAME_SLUGS = '@game/SET_CONTESTS_BY_GAME_SLUGS',
  GET_GAME_DATA_BY_GAME_SLUG = '@game/GET_GAME_DATA_BY_GAME_SLUG',
  SET_GAME_DATA_BY_GAME_SLUG = '@game/SET_GAME_DATA_BY_GAME_SLUG',
  SET_GAME_DATA_REQUEST_STATUS = '@game/SET_GAME_DATA_REQUEST_STATUS',
  CLEAR_GAME_DATA_BY_GAME_SLUG = '@game/CLEAR_GAME_DATA_BY_GAME_SLUG',
  REMOVE_GAME_DATA = '@game/REMOVE_GAME_DATA',
  SET_GAME_BALANCE_BY_SESSION = '@game/SET_BALANCE_BY_SESSION',
  CLEAR_GAME_BALANCE_BY_SESSION = '@game/CLEAR_BALANCE_BY_SESSION',
  PLAY_GAME = '@game/PLAY_GAME',
  SET_GAME_MODE = '@game/SET_GAME_MODE',
  SET_GAME_ALLOWED_CURRENCIES = '@game/SET_GAME_ALLOWED_CURRENCIES',
}

/** How every part of the app opens a game. */
export const playGame = defineAction(EGameActionTypes.PLAY_GAME, (game: PlayableGame) => ({ game }));

export const getGameDataByGameSlug = defineAction(
  EGameActionTypes.GET_GAME_DATA_BY_GAME_SLUG,
  (slug: string, demo: boolean) => ({ slug, demo }),
);

export const setGameDataByGameSlug = defineAction(
  EGameActionTypes.SET_GAME_DATA_BY_GAME_SLUG,
  (slug: string, data: GameData) => ({ slug, data }),
);

export const setGameDataRequestStatus = defineAction(
  EGameActionTypes.SET_GAME_DATA_REQUEST_STATUS,
  (slug: string, status: ERequestStatus) => ({ slug, status }),
);

export const clearGameDataByGameSlug = defineAction(EGameActionTypes.CLEAR_GAME_DATA_BY_GAME_SLUG, (slug: string) => ({
  slug,
}));

/** The play screen closes, with all its games. */
export const removeGameData = defineAction(EGameActionTypes.REMOVE_GAME_DATA);

export const getTournamentsByGamesSlugs = defineAction(
  EGameActionTypes.GET_TOURNAMENTS_BY_GAMES_SLUGS,
  (slugs: string[]) => ({ slugs }),
);

export const setTournamentsByGamesSlugs = defineAction(
  EGameActionTypes.SET_TOURNAMENTS_BY_GAMES_SLUGS,
  (slugs: string[], tournamentsData: Record<string, GameTournament[]>) => ({ slugs, tournamentsData }),
);

export const getContestsByGameSlugs = defineAction(EGameActionTypes.GET_CONTESTS_BY_GAME_SLUGS, (slugs: string[]) => ({
  slugs,
}));

export const setContestsByGameSlugs = defineAction(
  EGameActionTypes.SET_CONTESTS_BY_GAME_SLUGS,
  (slugs: string[], contests: Record<string, Contest[]>) => ({ slugs, contests }),
);

/** From now on the net position of this session is kept. */
export const setGameBalanceBySession = defineAction(
  EGameActionTypes.SET_GAME_BALANCE_BY_SESSION,
  (sessionId: string) => ({ sessionId }),
);

/** @public */
export const clearGameBalanceBySession = defineAction(
  EGameActionTypes.CLEAR_GAME_BALANCE_BY_SESSION,
  (session: string) => ({ session }),
);

export const setGameMode = defineAction(EGameActionTypes.SET_GAME_MODE, (gameMode: EMultiGamesMode) => ({ gameMode }));

export const setGameAllowedCurrenciesAction = defineAction(
  EGameActionTypes.SET_GAME_ALLOWED_CURRENCIES,
  (currencies?: string[]) => ({ currencies }),
);
