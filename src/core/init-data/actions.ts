import { defineAction } from '@/core/redux/defineAction';
import type { InitDataMeta, ServerInitData } from './types';

export enum EInitDataActionTypes {
  GET_INIT_DATA = '@initData/GET_INIT_DATA',
  SET_INIT_DATA = '@initData/SET_INIT_DATA',
  SET_INIT_META = '@initData/SET_INIT_META',
}

/** `props` becomes the query of the request. */
export const getInitDataAction = defineAction(
  EInitDataActionTypes.GET_INIT_DATA,
  (props: Record<string, string | undefined> = {}, onFailure?: () => void) => ({ props, onFailure }),
);

/** `init` marks the start record; without it `data` is a change record. */
export const setInitDataAction = defineAction(
  EInitDataActionTypes.SET_INIT_DATA,
  (data: Partial<ServerInitData>, init?: boolean) => ({ data, init }),
);

export const setInitMetaAction = defineAction(EInitDataActionTypes.SET_INIT_META, (meta: InitDataMeta) => ({ meta }));
