/*
 * Defines the Redux actions that load and store the promotion rows of the casino and of the live
 * dealers. The actions that start loading carry no data, while those that store a result wrap it
 * in a named field. The two sets of rows have different field names, so they can't be mistaken for
 * each other.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { AllPromoRows, AllPromoStatuses } from './types';

export enum EAllPromoActionTypes {
  GET_CASINO_GAMES_ALL_PROMO = '@all_promo/GET_CASINO_GAMES_ALL_PROMO',
  SET_CASINO_GAMES_ALL_PROMO = '@all_promo/SET_CASINO_GAMES_ALL_PROMO',
  GET_LIVE_DEALERS_GAMES_ALL_PROMO = '@all_promo/GET_LIVE_DEALERS_GAMES_ALL_PROMO',
  SET_LIVE_DEALERS_GAMES_ALL_PROMO = '@all_promo/SET_LIVE_DEALERS_GAMES_ALL_PROMO',
  SET_ALL_PROMO_STATUS = '@all_promo/SET_ALL_PROMO_STATUS',
}

export const getCasinoAllPromo = defineAction(EAllPromoActionTypes.GET_CASINO_GAMES_ALL_PROMO);

export const setCasinoAllPromo = defineAction(
  EAllPromoActionTypes.SET_CASINO_GAMES_ALL_PROMO,
  (casinoAllPromo: AllPromoRows) => ({ casinoAllPromo }),
);

export const getLiveDealersAllPromo = defineAction(EAllPromoActionTypes.GET_LIVE_DEALERS_GAMES_ALL_PROMO);

export const setLiveDealersAllPromo = defineAction(
  EAllPromoActionTypes.SET_LIVE_DEALERS_GAMES_ALL_PROMO,
  (liveDealersAllPromo: AllPromoRows) => ({ liveDealersAllPromo }),
);

/**
 * Takes a partial status, so a caller can report one value without knowing the others.
 */
export const setAllPromoStatus = defineAction(
  EAllPromoActionTypes.SET_ALL_PROMO_STATUS,
  (status: Partial<AllPromoStatuses>) => ({ status }),
);
