import type { Id } from '@/core/http/readers';
import type { ThumbImage } from '@/core/media/types';
import { defineAction } from '@/core/redux/defineAction';
import type { GameTag } from './types';

export interface PlayableGame {
  /** The game's slug, or the server's id if it has none. */
  gid: string;
  operator?: string;
  is_iframe_allowed?: boolean;
  game_currency?: string;
  demo?: boolean;
}

export enum EGameDataErrorCode {
  AUTHENTICATION_REQUIRED = 'AUTHENTICATION_REQUIRED',
  VERIFICATION_REQUIRED = 'VERIFICATION_REQUIRED',
  GAME_NOT_FOUND = 'GAME_NOT_FOUND',
  GAME_NOT_ALLOWED_FOR_DEMO = 'GAME_NOT_ALLOWED_FOR_DEMO',
  GAME_BLACKLISTED = 'GAME_BLACKLISTED',
  GAME_NOT_ALLOWED_WITH_FREEGAMES = 'GAME_NOT_ALLOWED_WITH_FREEGAMES',
  GAME_NOT_ALLOWED_WITH_CASH_BONUS = 'GAME_NOT_ALLOWED_WITH_CASH_BONUS',
  GENERAL_ERROR = 'GENERAL_ERROR',
}

export interface GameData {
  /** The address of the game itself. `real_url` is the app's own page for it. */
  gameUrl: string;
  /** The server's id of the game, not its slug. */
  gid: Id;
  allowedWithBonus?: boolean;
  category?: string;
  demo?: boolean;
  jackpotID?: string;
  name: string;
  operator: string;
  operator_ggi?: string;
  operatorIcon?: string;
  /** Time until the next reality check, in ms. 0 for none. */
  rcFirst: number;
  /** Time between reality checks, in ms. */
  rcPeriod: number;
  real_url: string;
  screenRatio?: number;
  section?: string;
  session: Id;
  subcategory?: string;
  tags: GameTag[];
  thumbs_vertical_url: ThumbImage;
  ukgc?: boolean;
  errorCode?: EGameDataErrorCode;
  background?: string;
}

/** Query parameters of the play screen that contain the slugs of its games. */
export const GAME_KEYS = ['gId0', 'gId1', 'gId2', 'gId3'];

/** Actions of the feature `game`. They are here because the first page uses `playGame` before `game` is loaded. */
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

/** Opens a game. Use it everywhere instead of navigating to the game's page. */
export const playGame = defineAction(EGameActionTypes.PLAY_GAME, (game: PlayableGame) => ({ game }));

export const setGameDataByGameSlug = defineAction(
  EGameActionTypes.SET_GAME_DATA_BY_GAME_SLUG,
  (slug: string, data: GameData) => ({ slug, data }),
);

export const removeGameData = defineAction(EGameActionTypes.REMOVE_GAME_DATA);
