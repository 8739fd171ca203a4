/*
 * Defines the actions that take the trading terminal's data through the store: a request that the
 * saga answers with the data and a status, and a reset.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { KestrixData } from './records';

/**
 * These strings identify the actions for reducers and sagas, so each must stay unique in the whole
 * store.
 */
export enum EKestrixActionTypes {
  GET_KESTRIX_DATA = '@kestrix/GET_KESTRIX_DATA',
  SET_KESTRIX_DATA = '@kestrix/SET_KESTRIX_DATA',
  SET_KESTRIX_DATA_REQUEST_STATUS = '@kestrix/SET_KESTRIX_DATA_REQUEST_STATUS',
  CLEAR_KESTRIX_DATA = '@kestrix/CLEAR_KESTRIX_DATA',
}

export const getKestrixData = defineAction(EKestrixActionTypes.GET_KESTRIX_DATA);

export const setKestrixData = defineAction(EKestrixActionTypes.SET_KESTRIX_DATA, (kestrixData: KestrixData) => ({
  kestrixData,
}));

/**
 * Handed to the saga's watcher as `storeStatus`, which is why it takes the status as its one
 * argument.
 */
export const setKestrixDataRequestStatus = defineAction(
  EKestrixActionTypes.SET_KESTRIX_DATA_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Clears the terminal's data and cancels a running request. */
export const clearKestrixData = defineAction(EKestrixActionTypes.CLEAR_KESTRIX_DATA);
