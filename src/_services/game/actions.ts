import { EGameActionTypes } from '@/_services/games/play';
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EMultiGamesMode } from './types';

/** Starts a game. */
export const getGameDataByGameSlug = defineAction(
  EGameActionTypes.GET_GAME_DATA_BY_GAME_SLUG,
  (slug: string, demo: boolean) => ({ slug, demo }),
);

export const setGameDataRequestStatus = defineAction(
  EGameActionTypes.SET_GAME_DATA_REQUEST_STATUS,
  (slug: string, status: ERequestStatus) => ({ slug, status }),
);

export const clearGameDataByGameSlug = defineAction(EGameActionTypes.CLEAR_GAME_DATA_BY_GAME_SLUG, (slug: string) => ({
  slug,
}));

/** Starts tracking the net position (winnings minus losses) of this game session. */
export const setGameBalanceBySession = defineAction(EGameActionTypes.SET_GAME_BALANCE_BY_SESSION, (sessionId: Id) => ({
  sessionId,
}));

/** @public Not used yet. */
export const clearGameBalanceBySession = defineAction(
  EGameActionTypes.CLEAR_GAME_BALANCE_BY_SESSION,
  (session: Id) => ({ session }),
);

export const setGameMode = defineAction(EGameActionTypes.SET_GAME_MODE, (gameMode: EMultiGamesMode) => ({ gameMode }));

/** Without `currencies`, the game accepts all. */
export const setGameAllowedCurrenciesAction = defineAction(
  EGameActionTypes.SET_GAME_ALLOWED_CURRENCIES,
  (currencies?: string[]) => ({ currencies }),
);
