import { defineAction } from '@/core/redux/defineAction';
import type { GameServer } from '@/platform/gameServer';
import type { GameNativeEntry, GameNativeTags } from './types';

export enum EGameNativeActionTypes {
  GET_GAME_META_TAGS = '@gameNative/GET_GAME_META_TAGS',
  SET_GAME_ODR_META_TAGS = '@gameNative/SET_GAME_ODR_META_TAGS',
  SET_GAME_USER_META_TAGS = '@gameNative/SET_GAME_USER_META_TAGS',
  UPDATE_GAME_USER_META_TAG = '@gameNative/UPDATE_GAME_USER_META_TAG',
  GET_STATIC_SERVER = '@gameNative/GET_STATIC_SERVER',
  SET_STATIC_SERVER = '@gameNative/SET_STATIC_SERVER',
  SET_IS_LOAD = '@gameNative/SET_IS_LOAD',
  SET_GAME_LOAD_PROGRESS = '@gameNative/SET_GAME_LOAD_PROGRESS',
  SET_CURRENT_VERSIONS_PATH = '@gameNative/SET_CURRENT_VERSIONS_PATH',
}

/** Loads the list of available packages, and the phone's own list. */
export const getGameMetaTags = defineAction(EGameNativeActionTypes.GET_GAME_META_TAGS);

/** Stores the packages that are available for download ("on-demand resources"). */
export const setGameOdrMetaTags = defineAction(
  EGameNativeActionTypes.SET_GAME_ODR_META_TAGS,
  (tags: GameNativeTags) => ({ tags }),
);

/** Stores the phone's own list of packages, which contains the installed versions. */
export const setGameUserMetaTags = defineAction(
  EGameNativeActionTypes.SET_GAME_USER_META_TAGS,
  (tags: GameNativeTags) => ({ tags }),
);

/** Changes one field of a package in the phone's own list, and saves the list to its file. */
export const updateGameUserMetaTag = defineAction(
  EGameNativeActionTypes.UPDATE_GAME_USER_META_TAG,
  <Field extends keyof GameNativeEntry>(provider: string, gid: string, field: Field, tag: GameNativeEntry[Field]) => ({
    provider,
    gid,
    field,
    tag,
  }),
);

/** Starts the local server for installed games. */
export const getStaticServer = defineAction(EGameNativeActionTypes.GET_STATIC_SERVER);

export const setStaticServer = defineAction(EGameNativeActionTypes.SET_STATIC_SERVER, (server: GameServer) => ({
  server,
}));

export const setIsLoad = defineAction(EGameNativeActionTypes.SET_IS_LOAD, (isLoad: boolean) => ({ isLoad }));

export const setGameLoadProgress = defineAction(EGameNativeActionTypes.SET_GAME_LOAD_PROGRESS, (progress: number) => ({
  progress,
}));

export const setCurrentVersionsPath = defineAction(
  EGameNativeActionTypes.SET_CURRENT_VERSIONS_PATH,
  (provider: string, path: string) => ({ provider, path }),
);
