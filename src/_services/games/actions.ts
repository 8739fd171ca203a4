/*
 * Defines the Redux actions for lists of games: category lists, lobby rows, live tables, search
 * results and top games. Most groups pair an action that asks for data with one that carries the
 * loaded games, and several add one for the request status. The creators do no work beyond naming
 * their arguments as fields, so loading and storing happen wherever these types are handled.
 * Searches are told apart by a group name, and casino and live lists by a section.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type {
  CasinoGame,
  EGameSections,
  GamesBySection,
  GamesBySectionRequest,
  GamesForMain,
  GamesSearchRequest,
  LiveDealersGame,
  LiveDealersPromoGame,
  LiveDealersUpdate,
} from './types';

/**
 * Each value has to be unique, because reducers and sagas recognise an action by this string. With
 * two equal values, a handler for one action would also run for the other. The prefix keeps them
 * apart from the actions of other modules.
 */
export enum EGamesActionTypes {
  GET_GAMES_BY_SECTION = '@games/GET_GAMES_BY_SECTION',
  SET_GAMES_BY_SECTION = '@games/SET_GAMES_BY_SECTION',
  SET_GAMES_BY_SECTION_STATUS = '@games/SET_GAMES_BY_SECTION_STATUS',
  REMOVE_GAMES_BY_SECTION = '@games/REMOVE_GAMES_BY_SECTION',
  GET_GAMES_FOR_MAIN = '@games/GET_GAMES_FOR_MAIN',
  SET_GAMES_FOR_MAIN = '@games/SET_GAMES_FOR_MAIN',
  SET_GAMES_FOR_MAIN_STATUS = '@games/SET_GAMES_FOR_MAIN_STATUS',
  CLEAR_GAMES_FOR_MAIN = '@games/CLEAR_GAMES_FOR_MAIN',
  GET_LIVE_DEALERS = '@games/GET_LIVE_DEALERS',
  SET_LIVE_DEALERS = '@games/SET_LIVE_DEALERS',
  GET_UPDATE_LIVE_DEALERS = '@games/GET_UPDATE_LIVE_DEALERS',
  UPDATE_LIVE_DEALERS = '@games/UPDATE_LIVE_DEALERS',
  GET_LIVE_DEALERS_PROMO = '@games/GET_LIVE_DEALERS_PROMO',
  SET_LIVE_DEALERS_PROMO = '@games/SET_LIVE_DEALERS_PROMO',
  SET_LIVE_DEALERS_PROMO_STATUS = '@games/SET_LIVE_DEALERS_PROMO_STATUS',
  GET_LIVE_DEALERS_BY_SECTION = '@games/GET_LIVE_DEALERS_BY_SECTION',
  SET_LIVE_DEALERS_BY_SECTION = '@games/SET_LIVE_DEALERS_BY_SECTION',
  WS_LIVE_DEALERS_UPDATE = '@games/WS_LIVE_DEALERS_UPDATE',
  GET_GAMES_BY_SEARCH = '@games/GET_GAMES_BY_SEARCH',
  CANCEL_SEARCH_CALL = '@games/CANCEL_SEARCH_CALL',
  GAME_LEFT = '@games/GAME_LEFT',
  UPDATE_GAMES_BY_SEARCH = '@games/UPDATE_GAMES_BY_SEARCH',
  SET_GAMES_BY_SEARCH_FAILED = '@games/SET_GAMES_BY_SEARCH_FAILED',
  SET_GAMES_BY_SEARCH = '@games/SET_GAMES_BY_SEARCH',
  REMOVE_GAMES_BY_SEARCH = '@games/REMOVE_GAMES_BY_SEARCH',
  GET_CASINO_TOP_GAMES = '@games/GET_CASINO_TOP_GAMES',
  SET_CASINO_TOP_GAMES = '@games/SET_CASINO_TOP_GAMES',
  GET_LIVE_DEALERS_TOP_GAMES = '@games/GET_LIVE_DEALERS_TOP_GAMES',
  SET_LIVE_DEALERS_TOP_GAMES = '@games/SET_LIVE_DEALERS_TOP_GAMES',
  SET_TOP_GAMES_STATUS = '@games/SET_TOP_GAMES_STATUS',
}

// Category lists

export const getGamesBySection = defineAction(
  EGamesActionTypes.GET_GAMES_BY_SECTION,
  (dataForSections: GamesBySectionRequest) => ({ dataForSections }),
);

/**
 * One response can cover several categories, so `category` is a list and `games` comes as one
 * object for all of them.
 */
interface LoadedCategories {
  category: string[];
  games: GamesBySection;
  section: EGameSections;
  offset?: number;
}

/**
 * Copies the four named fields one by one, so other properties of the passed object don't get into
 * the action. A new field has to be added to the interface, the parameter and the result.
 */
export const setGamesBySection = defineAction(
  EGamesActionTypes.SET_GAMES_BY_SECTION,
  ({ category, games, section, offset }: LoadedCategories) => ({ category, games, section, offset }),
);

/**
 * Takes the request itself, so a caller can pass on what it asked for. Only the section and the
 * categories are kept from it, which means that requests differing in other fields report their
 * status under the same section and categories.
 */
export const setGamesBySectionStatus = defineAction(
  EGamesActionTypes.SET_GAMES_BY_SECTION_STATUS,
  ({ section, category }: GamesBySectionRequest, status: ERequestStatus) => ({ section, category, status }),
);

/** @public Not used yet. */
export const removeGamesBySection = defineAction(EGamesActionTypes.REMOVE_GAMES_BY_SECTION);

// Rows of the lobbies

export const getGamesForMain = defineAction(EGamesActionTypes.GET_GAMES_FOR_MAIN, (section: EGameSections) => ({
  section,
}));

/**
 * Has no section of its own, unlike the status below, so a handler can learn the lobby only from
 * the loaded data.
 */
export const setGamesForMain = defineAction(EGamesActionTypes.SET_GAMES_FOR_MAIN, (gamesForMain: GamesForMain) => ({
  gamesForMain,
}));

/**
 * Carries the section because the lobbies load separately, and one may be pending while another is
 * ready.
 */
export const setGamesForMainStatus = defineAction(
  EGamesActionTypes.SET_GAMES_FOR_MAIN_STATUS,
  (section: EGameSections, status: ERequestStatus) => ({ section, status }),
);

/**
 * Carries no section, so a handler can't tell from it which lobby was meant.
 */
export const clearGamesForMain = defineAction(EGamesActionTypes.CLEAR_GAMES_FOR_MAIN);

// Live tables

export const getLiveDealers = defineAction(EGamesActionTypes.GET_LIVE_DEALERS);

/**
 * Carries whole tables, whereas `updateLiveDealers` carries changes to them.
 */
export const setLiveDealers = defineAction(EGamesActionTypes.SET_LIVE_DEALERS, (liveDealers: LiveDealersGame[]) => ({
  liveDealers,
}));

export const getUpdateLiveDealers = defineAction(EGamesActionTypes.GET_UPDATE_LIVE_DEALERS);

/**
 * An update describes changes and is no replacement for the list from `setLiveDealers`.
 */
export const updateLiveDealers = defineAction(
  EGamesActionTypes.UPDATE_LIVE_DEALERS,
  (liveDealers: LiveDealersUpdate[]) => ({ liveDealers }),
  // Tables that were requested before this update may arrive after it, with older data.
  { reapplyAfterOlderResponses: true },
);

/** Sent by the server when live tables have changed. */
export const wsLiveDealersUpdate = defineAction(EGamesActionTypes.WS_LIVE_DEALERS_UPDATE);

export const getLiveDealersPromo = defineAction(
  EGamesActionTypes.GET_LIVE_DEALERS_PROMO,
  (dataForPromo: { limit: number }) => ({ dataForPromo }),
);

/**
 * The games and the promo entries travel in one action, so both parts of a response can be stored
 * in a single step.
 */
export const setLiveDealersPromo = defineAction(
  EGamesActionTypes.SET_LIVE_DEALERS_PROMO,
  (liveDealersPromo: { games: LiveDealersGame[]; promo: LiveDealersPromoGame[] }) => ({ liveDealersPromo }),
);

/**
 * Needs no section or name, as there is one promo request status for the whole app.
 */
export const setLiveDealersPromoStatus = defineAction(
  EGamesActionTypes.SET_LIVE_DEALERS_PROMO_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** @public Not used yet. */
export const getLiveDealersBySection = defineAction(
  EGamesActionTypes.GET_LIVE_DEALERS_BY_SECTION,
  (dataForSections: GamesBySectionRequest) => ({ dataForSections }),
);

/**
 * Takes lists under string keys, so one action can carry the tables of several groups.
 */
export const setLiveDealersBySection = defineAction(
  EGamesActionTypes.SET_LIVE_DEALERS_BY_SECTION,
  (liveDealersSection: Record<string, LiveDealersGame[]>) => ({ liveDealersSection }),
);

// Search

type FoundGames = (CasinoGame | LiveDealersGame)[];

/**
 * Without a name, a search belongs to the group "default", the same one that the actions for
 * storing and removing results fall back to. Searches that are on screen together need different
 * names, or they share their results. In `setGamesBySearch` and `updateGamesBySearch` the name
 * isn't the last parameter, so a caller who wants the default has to pass undefined in its place.
 */
export const getGamesBySearch = defineAction(
  EGamesActionTypes.GET_GAMES_BY_SEARCH,
  (dataForSearch: GamesSearchRequest, searchGroupName: string = 'default') => ({ dataForSearch, searchGroupName }),
);

/** Stores the first page of results. */
export const setGamesBySearch = defineAction(
  EGamesActionTypes.SET_GAMES_BY_SEARCH,
  (
    gamesBySearch: FoundGames,
    count: number,
    searchGroupName: string = 'default',
    section: EGameSections,
    searchWord?: string,
  ) => ({ gamesBySearch, count, searchGroupName, section, searchWord }),
);

/** Appends a page of results. */
export const updateGamesBySearch = defineAction(
  EGamesActionTypes.UPDATE_GAMES_BY_SEARCH,
  (gamesBySearch: FoundGames, count: number, searchGroupName: string = 'default', section: EGameSections) => ({
    gamesBySearch,
    count,
    searchGroupName,
    section,
  }),
);

/**
 * The name has no default here: the caller must say which group's search has failed, so that the
 * error isn't put down to another one.
 */
export const setGamesBySearchFailed = defineAction(
  EGamesActionTypes.SET_GAMES_BY_SEARCH_FAILED,
  (searchGroupName: string) => ({ searchGroupName }),
);

/**
 * Names one group, so the results of other searches can stay.
 */
export const removeGamesBySearch = defineAction(
  EGamesActionTypes.REMOVE_GAMES_BY_SEARCH,
  (searchGroupName: string = 'default') => ({ searchGroupName }),
);

/**
 * Carries no group name, so it can't single out one of several running searches.
 */
export const cancelSearchCall = defineAction(EGamesActionTypes.CANCEL_SEARCH_CALL);

// Top games

export const getCasinoTopGames = defineAction(EGamesActionTypes.GET_CASINO_TOP_GAMES);

export const setCasinoTopGames = defineAction(EGamesActionTypes.SET_CASINO_TOP_GAMES, (games: CasinoGame[]) => ({
  games,
}));

export const getLiveDealersTopGames = defineAction(EGamesActionTypes.GET_LIVE_DEALERS_TOP_GAMES);

export const setLiveDealersTopGames = defineAction(
  EGamesActionTypes.SET_LIVE_DEALERS_TOP_GAMES,
  (games: LiveDealersGame[]) => ({ games }),
);

/**
 * Casino and live top games share this action, unlike the lists themselves, which have one each.
 * The section tells whose status it is.
 */
export const setTopGamesStatus = defineAction(
  EGamesActionTypes.SET_TOP_GAMES_STATUS,
  (section: EGameSections, status: ERequestStatus) => ({ section, status }),
);

/** Reloads the casino lobby's rows, which include the last played games. */
export const gameLeft = defineAction(EGamesActionTypes.GAME_LEFT);
