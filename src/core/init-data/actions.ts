import { defineAction } from '@/core/redux/defineAction';
import type { EInitDataRegulation } from './enums';
import type { GameCategory, InitDataMeta, ServerInitData } from './records';
import type { Features, InitDataRecord } from './types';

export enum EInitDataActionTypes {
  GET_INIT_DATA = '@initData/GET_INIT_DATA',
  SET_INIT_DATA = '@initData/SET_INIT_DATA',
  SET_INIT_META = '@initData/SET_INIT_META',
  SET_INIT_DATA_IS_MOBILE = '@initData/SET_INIT_DATA_IS_MOBILE',
  SET_PROVIDERS = '@initData/SET_PROVIDERS',
  SET_OCCUPATION_LIST = '@initData/SET_OCCUPATION_LIST',
  SET_ALLOWED_AGE = '@initData/SET_ALLOWED_AGE',
  SET_REGULATION = '@initData/SET_REGULATION',
  SET_FEATURES = '@initData/SET_FEATURES',
  SET_GAMES_CATEGORIES = '@initData/SET_GAMES_CATEGORIES',
  /** Not used yet. */
  SET_SECTIONS = '@initData/SET_SECTIONS',
}

/** `props` are sent as the query of the request. */
export const getInitDataAction = defineAction(
  EInitDataActionTypes.GET_INIT_DATA,
  (props: Record<string, string | undefined> = {}, onFailure?: () => void) => ({ props, onFailure }),
);

/** `init` is true for the complete record, and false for a partial update. */
export const setInitDataAction = defineAction(
  EInitDataActionTypes.SET_INIT_DATA,
  (data: Partial<ServerInitData>, init?: boolean) => ({ data, init }),
);

export const setInitMetaAction = defineAction(EInitDataActionTypes.SET_INIT_META, (meta: InitDataMeta) => ({ meta }));

/** @public Not used yet. */
export const setInitDataIsMobileAction = defineAction(
  EInitDataActionTypes.SET_INIT_DATA_IS_MOBILE,
  (isMobile: boolean) => ({ isMobile }),
);

/** @public Not used yet. */
export const setInitDataProviders = defineAction(
  EInitDataActionTypes.SET_PROVIDERS,
  (providers: InitDataRecord['providers']) => ({ providers }),
);

/** @public Not used yet. */
export const setInitDataOccupationList = defineAction(
  EInitDataActionTypes.SET_OCCUPATION_LIST,
  ({ occupationList }: Pick<InitDataRecord, 'occupationList'>) => ({ occupationList }),
);

/** @public Not used yet. */
export const setInitDataAllowedAge = defineAction(
  EInitDataActionTypes.SET_ALLOWED_AGE,
  ({ minAllowedAge }: Pick<InitDataRecord, 'minAllowedAge'>) => ({ minAllowedAge }),
);

/** @public Not used yet. */
export const setInitDataRegulation = defineAction(
  EInitDataActionTypes.SET_REGULATION,
  (regulation?: EInitDataRegulation) => ({ regulation }),
);

/** @public Not used yet. */
export const setInitDataFeatures = defineAction(
  EInitDataActionTypes.SET_FEATURES,
  (service: keyof Features, name: string, isEnabled: boolean) => ({ service, name, isEnabled }),
);

/** @public Not used yet. */
export const setInitDataGamesSections = defineAction(
  EInitDataActionTypes.SET_GAMES_CATEGORIES,
  ({ casino, livedealers }: { casino: GameCategory[]; livedealers: GameCategory[] }) => ({ casino, livedealers }),
);
