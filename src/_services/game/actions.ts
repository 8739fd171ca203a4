import { defineAction } from '@/core/redux/defineAction';
import type { PlayableGame } from './types';

export enum EGameActionTypes {
  GET_TOURNAMENTS_BY_GAMES_SLUGS = '@game/GET_TOURNAMENTS_BY_GAMES_SLUGS',
  SET_TOURNAMENTS_BY_GAMES_SLUGS = '@game/SET_TOURNAMENTS_BY_GAMES_SLUGS',
  GET_CONTESTS_BY_GAME_SLUGS = '@game/GET_CONTESTS_BY_GAME_SLUGS',
  SET_CONTESTS_BY_GAME_SLUGS = '@game/SET_CONTESTS_BY_GAME_SLUGS',
  GET_GAME_DATA_BY_GAME_SLUG = '@game/GET_GAME_DATA_BY_GAME_SLUG',
  SET_GAME_DATA_BY_GAME_SLUG = '@game/SET_GAME_DATA_BY_GAME_SLUG',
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
