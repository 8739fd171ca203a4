/*
 * Defines the actions of the referral bonus: one starts the load, one stores its result, and one
 * records the request's status. Data and status travel separately, so a status change leaves the
 * stored bonus as it is.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { FriendBonusInfo } from './types';

export enum EFriendBonusActionTypes {
  GET_FRIEND_BONUS = '@friendBonus/GET_FRIEND_BONUS',
  SET_FRIEND_BONUS = '@friendBonus/SET_FRIEND_BONUS',
  SET_FRIEND_BONUS_REQUEST_STATUS = '@friendBonus/SET_FRIEND_BONUS_REQUEST_STATUS',
}

export const getFriendBonus = defineAction(EFriendBonusActionTypes.GET_FRIEND_BONUS);

export const setFriendBonus = defineAction(EFriendBonusActionTypes.SET_FRIEND_BONUS, (data: FriendBonusInfo) => ({
  data,
}));

export const setFriendBonusRequestStatus = defineAction(
  EFriendBonusActionTypes.SET_FRIEND_BONUS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);
