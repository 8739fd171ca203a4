import { defineAction } from '@/core/redux/defineAction';

export enum ERebateActionTypes {
  GET_REBATE_AVAILABLE_STATUS = '@rebate/GET_AVAILABLE_STATUS',
  SET_REBATE_AVAILABLE_STATUS = '@rebate/SET_AVAILABLE_STATUS',
  UPDATE_REBATE_AVAILABLE_STATUS = '@rebate/UPDATE_REBATE_AVAILABLE_STATUS',
  ACCEPT_REBATE = '@rebate/ACCEPT_REBATE',
}

/** Checks whether the rebate can be collected now. */
export const getRebateAvailableStatusAction = defineAction(ERebateActionTypes.GET_REBATE_AVAILABLE_STATUS);

export const setRebateAvailableStatusAction = defineAction(
  ERebateActionTypes.SET_REBATE_AVAILABLE_STATUS,
  (isAvailable: boolean) => ({ isAvailable }),
  // A check from before the rebate was collected may be answered later. The rebate then stays unavailable.
  { reapplyAfterOlderResponses: true },
);

/** Collects the rebate, which adds it to the balance. */
export const acceptRebateAction = defineAction(ERebateActionTypes.ACCEPT_REBATE);
