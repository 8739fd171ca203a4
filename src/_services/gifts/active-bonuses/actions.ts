/*
 * Defines the Redux actions for the player's active bonuses. Some ask for work, namely fetching
 * the list, preparing a removal and removing; the others carry the resulting list or the status of
 * a request.
 */
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { ActiveBonus } from './records';

/**
 * Reducers and sagas see the actions of the whole store, so each value must be unique there.
 */
export enum EActiveBonusesActionType {
  GET_ACTIVE_BONUSES = '@promoActiveBonuses/GET_ACTIVE_BONUSES',
  SET_ACTIVE_BONUSES = '@promoActiveBonuses/SET_ACTIVE_BONUSES',
  SET_ACTIVE_BONUSES_REQUEST_STATUS = '@promoActiveBonuses/SET_ACTIVE_BONUSES_REQUEST_STATUS',
  GET_ACTIVE_BONUSES_CALL_REMOVE = '@promoActiveBonuses/GET_ACTIVE_BONUSES_CALL_REMOVE',
  GET_ACTIVE_BONUSES_REMOVE = '@promoActiveBonuses/GET_ACTIVE_BONUSES_REMOVE',
  SET_REMOVAL_STATUS = '@promoActiveBonuses/SET_REMOVAL_STATUS',
}

/** Fetches the active bonuses and the player's current bonus amount. */
export const getActiveBonusesAction = defineAction(EActiveBonusesActionType.GET_ACTIVE_BONUSES);

export const setActiveBonusesAction = defineAction(
  EActiveBonusesActionType.SET_ACTIVE_BONUSES,
  (bonuses: ActiveBonus[]) => ({ bonuses }),
);

/**
 * Carries no bonus id, so this status is about the list as a whole.
 */
export const setActiveBonusesRequestStatusAction = defineAction(
  EActiveBonusesActionType.SET_ACTIVE_BONUSES_REQUEST_STATUS,
  (requestStatus: ERequestStatus) => ({ requestStatus }),
);

/** Fetches the warnings about removing a bonus, then opens the modal that confirms it. */
export const getActiveBonusesRemoveCallAction = defineAction(
  EActiveBonusesActionType.GET_ACTIVE_BONUSES_CALL_REMOVE,
  (bonus: ActiveBonus) => ({ bonus }),
);

/** Removes a bonus. */
export const getActiveBonusesRemoveAction = defineAction(
  EActiveBonusesActionType.GET_ACTIVE_BONUSES_REMOVE,
  (bonusId: Id) => ({ bonusId }),
);

/**
 * The id tells which bonus the status belongs to, so that removals of different bonuses can be
 * told apart.
 */
export const setRemovalStatusAction = defineAction(
  EActiveBonusesActionType.SET_REMOVAL_STATUS,
  (bonusId: Id, status: ERequestStatus) => ({ bonusId, status }),
);
