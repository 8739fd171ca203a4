/*
 * Collects the limits, reality check and realtime sagas, uncalled, for the importer to run.
 */
import { getProfileLimitsSaga } from './limits';
import { sendRealityCheckStateSaga, startRealityCheckTimerSaga } from './realityCheck';
import { getProfileWsLimitsSaga } from './realtime';

export const responsibleGamingSaga = [
  getProfileLimitsSaga,
  getProfileWsLimitsSaga,
  startRealityCheckTimerSaga,
  sendRealityCheckStateSaga,
];
