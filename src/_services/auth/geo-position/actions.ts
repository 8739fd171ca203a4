import { defineAction } from '@/core/redux/defineAction';

export enum EGeoPositionActionTypes {
  CHECK_GEO_POSITION = '@geo_position/CHECK_GEO_POSITION',
  GEO_POSITION_TIMER = '@geo_position/GEO_POSITION_TIMER',
  GEO_POSITION_CHECK_RESULT = '@geo_position/GEO_POSITION_CHECK_RESULT',
}

/** `isFirst`: the check is part of a sign-in. All others are ignored for visitors. */
export const checkGeoPosition = defineAction(EGeoPositionActionTypes.CHECK_GEO_POSITION, (isFirst = false) => ({
  isFirst,
}));

/** Schedules the next check; `time` is in seconds. */
export const checkGeoPositionTimer = defineAction(EGeoPositionActionTypes.GEO_POSITION_TIMER, (time: number) => ({
  time,
}));

export const checkGeoPositionResultAction = defineAction(
  EGeoPositionActionTypes.GEO_POSITION_CHECK_RESULT,
  (isIn: boolean) => ({ isIn }),
);
