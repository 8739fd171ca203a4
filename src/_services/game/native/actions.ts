import { defineAction } from '@/core/redux/defineAction';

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

export const getGameMetaTags = defineAction(EGameNativeActionTypes.GET_GAME_META_TAGS);

export const getStaticServer = defineAction(EGameNativeActionTypes.GET_STATIC_SERVER);
