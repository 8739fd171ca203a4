import { defineAction } from '@/core/redux/defineAction';

export enum EJackpotsActionTypes {
  GET_JACKPOTS = '@jackpots/GET_JACKPOTS',
  SET_JACKPOTS = '@jackpots/SET_JACKPOTS',
  SET_JACKPOTS_STATUS = '@jackpots/SET_JACKPOTS_STATUS',
  WS_JACKPOTS_CHANGES = '@jackpots/WS_JACKPOTS_CHANGES',
}

export const wsJackpotChanges = defineAction(EJackpotsActionTypes.WS_JACKPOTS_CHANGES);
