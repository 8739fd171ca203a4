/*
 * Defines the actions that connect contest screens, sagas, realtime events and the reducer. The
 * `get` actions ask for data, and the `set` actions carry parsed results to the store. Realtime
 * actions wrap an event in `data`; a saga turns its status into `updateContestUserStatus`, which
 * the reducer handles.
 */
import { EGameActionTypes } from '@/_services/games/play';
import { defineAction } from '@/core/redux/defineAction';
import type { ContestEvent, ContestLeaderboardPage } from './records';
import type { Contest, ContestStatusUpdate } from './types';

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

/**
 * The reducer marks the list as pending on this action, while a saga fetches it.
 */
export const getContestsList = defineAction(EContestDetailsActionTypes.GET_CONTESTS_LIST);

/**
 * Sets the order of the list and also stores its contests, unlike `setContests`.
 */
export const setContestsList = defineAction(EContestDetailsActionTypes.SET_CONTESTS_LIST, (contests: Contest[]) => ({
  contests,
}));

export const getContestDetails = defineAction(EContestDetailsActionTypes.GET_CONTEST, (slug: string) => ({ slug }));

/** Stores a contest with its details. */
export const setContest = defineAction(
  EContestDetailsActionTypes.SET_CONTEST,
  (contest: Contest) => ({
    contest,
  }),
  // A list that was requested earlier may arrive later. It doesn't replace the newer details.
  { reapplyAfterOlderResponses: true },
);

/**
 * Without a page the first one is requested: `'cup'` gives `{ slug: 'cup', page: 1 }`. A page of 0
 * is kept, because `??` replaces just null and undefined.
 */
export const getLeadBoardByContestSlug = defineAction(
  EContestDetailsActionTypes.GET_LEADBOARD_BY_CONTEST_SLUG,
  (slug: string, page?: number) => ({ slug, page: page ?? 1 }),
);

/**
 * The reducer stores the page under `slug`, so a new page replaces the previous one of the same
 * contest.
 */
export const setLeadBoardByContestSlug = defineAction(
  EContestDetailsActionTypes.SET_LEADBOARD_BY_CONTEST_SLUG,
  (slug: string, leaderboard: ContestLeaderboardPage) => ({ slug, leaderboard }),
);

/**
 * Carries the sums as they were sent, with the currency and rates needed to convert them in the
 * reducer. It is applied again after older responses, since these would bring back an earlier
 * status.
 */
export const updateContestUserStatus = defineAction(
  EContestDetailsActionTypes.UPDATE_CONTEST_USER_STATUS,
  (update: ContestStatusUpdate) => update,
  { reapplyAfterOlderResponses: true },
);

/** Stores contests that came with another list. Doesn't change `contestsOrderedSlugs`. */
export const setContests = defineAction(EContestDetailsActionTypes.SET_CONTESTS, (contests: Contest[]) => ({
  contests,
}));

export const updateWSContestProgress = defineAction(
  EContestDetailsActionTypes.WS_CONTEST_CHANGE_PROGRESS,
  (data: ContestEvent) => ({ data }),
);

/**
 * Updates the status like the progress event, and also makes the saga refetch the open contest
 * page.
 */
export const updateWSContestQualified = defineAction(
  EContestDetailsActionTypes.WS_CONTEST_CHANGE_QUALIFIED,
  (data: ContestEvent) => ({ data }),
);

/** Fetches the contests that include these games. */
export const getContestsByGameSlugs = defineAction(EGameActionTypes.GET_CONTESTS_BY_GAME_SLUGS, (slugs: string[]) => ({
  slugs,
}));

/** `contests` is keyed by game. `slugs` also contains the games without contests. */
export const setContestsByGameSlugs = defineAction(
  EGameActionTypes.SET_CONTESTS_BY_GAME_SLUGS,
  (slugs: string[], contests: Record<string, Contest[]>) => ({ slugs, contests }),
);
