import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { GameSeoRecord } from './records';
import type { PageSeoRecord, PageSeoRequest } from './types';

export enum ESEOActionTypes {
  GET_SEO_DATA = '@SEO/GET_SEO_DATA',
  SET_SEO_DATA = '@SEO/SET_SEO_DATA',
  GET_GAME_SEO_DATA = '@SEO/GET_GAME_SEO_DATA',
  SET_GAME_SEO_DATA = '@SEO/SET_GAME_SEO_DATA',
  SET_GAME_SEO_DATA_REQUEST_STATUS = '@SEO/SET_GAME_SEO_DATA_REQUEST_STATUS',
  RESET_GAME_SEO_DATA_REQUEST_STATUS = '@SEO/RESET_GAME_SEO_DATA_REQUEST_STATUS',
}

/** Loads a page's metadata for search engines. */
export const getSEODataAction = defineAction(ESEOActionTypes.GET_SEO_DATA, (props: PageSeoRequest) => ({ props }));

export const setSEODataAction = defineAction(ESEOActionTypes.SET_SEO_DATA, (params: PageSeoRecord) => ({ params }));

export const getGameSEODataAction = defineAction(ESEOActionTypes.GET_GAME_SEO_DATA, (gId: string) => ({ gId }));

/** Stores the content of a game's info page. `params` is null if the game has none. */
export const setGameSEODataAction = defineAction(
  ESEOActionTypes.SET_GAME_SEO_DATA,
  (gid: string, params: GameSeoRecord | null) => ({ gid, params }),
);

export const setGameSeoDataRequestStatusAction = defineAction(
  ESEOActionTypes.SET_GAME_SEO_DATA_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const resetGameSeoDataRequestStatusAction = defineAction(ESEOActionTypes.RESET_GAME_SEO_DATA_REQUEST_STATUS);
