/*
 * Defines the actions that request the jackpots, store them and track the state of the request.
 * The two that ask for a load carry no data.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { JackpotWidgetGroup } from './records';
import type { JackpotsState } from './types';

export enum EJackpotsActionTypes {
  GET_JACKPOTS = '@jackpots/GET_JACKPOTS',
  SET_JACKPOTS = '@jackpots/SET_JACKPOTS',
  SET_JACKPOTS_STATUS = '@jackpots/SET_JACKPOTS_STATUS',
  WS_JACKPOTS_CHANGES = '@jackpots/WS_JACKPOTS_CHANGES',
}

export const getJackpots = defineAction(EJackpotsActionTypes.GET_JACKPOTS);

/**
 * The time is read here because a reducer has to be pure. Amounts that grow on the client are
 * counted from it, so it belongs to this response.
 */
export const setJackpots = defineAction(
  EJackpotsActionTypes.SET_JACKPOTS,
  (jackpots: Pick<JackpotsState, 'jackpotTotal' | 'jackpots'>, widgets: JackpotWidgetGroup[]) => ({
    jackpots,
    widgets,
    receivedAt: Date.now(),
  }),
);

export const setJackpotsStatus = defineAction(EJackpotsActionTypes.SET_JACKPOTS_STATUS, (status: ERequestStatus) => ({
  status,
}));

/** Refetches the jackpots after a change on the server. */
export const wsJackpotChanges = defineAction(EJackpotsActionTypes.WS_JACKPOTS_CHANGES);
