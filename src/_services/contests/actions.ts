import { defineAction } from '@/core/redux/defineAction';
import type { Contest, ContestEvent } from './types';

export enum EContestDetailsActionTypes {
  SET_CONTESTS = '@contest_details/SET_CONTESTS',
  GET_CONTEST = '@contest_details/GET_CONTEST',
  SET_CONTEST = '@contest_details/SET_CONTEST',
  GET_LEADBOARD_BY_CONTEST_SLUG = '@contest_details/GET_LEADBOARD_BY_CONTEST_SLUG',
  SET_LEADBOARD_BY_CONTEST_SLUG = '@contest_details/SET_LEADBOARD_BY_CONTEST_SLUG',
  GET_CONTESTS_LIST = '@all_promo/GET_CONTESTS_LIST',
  SET_CONTESTS_LIST = '@all_promo/SET_CONTESTS_LIST',
  UPDATE_CONTEST_USER_STATUS = '@contest_details/UPDATE_CONTEST_USER_STATUS',
  WS_CONTEST_CHANGE_PROGRESS = '@ws_contest_details/WS_CONTEST_CHANGE_PROGRESS',
  WS_CONTEST_CHANGE_QUALIFIED = '@ws_contest_details/WS_CONTEST_CHANGE_QUALIFIED',
}

export const getContestsList = defineAction(EContestDetailsActionTypes.GET_CONTESTS_LIST);

/** Keeps contests that were found outside the feature's own list. */
export const setContests = defineAction(EContestDetailsActionTypes.SET_CONTESTS, (contests: Contest[]) => ({
  contests,
}));

export const updateWSContestProgress = defineAction(
  EContestDetailsActionTypes.WS_CONTEST_CHANGE_PROGRESS,
  (data: ContestEvent) => ({ data }),
);

export const updateWSContestQualified = defineAction(
  EContestDetailsActionTypes.WS_CONTEST_CHANGE_QUALIFIED,
  (data: ContestEvent) => ({ data }),
);
