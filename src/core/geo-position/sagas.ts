import type { Saga } from 'redux-saga';

/** Nothing checks the position yet. */
export const geoPositionSagas: Saga[] = [];
