import { getProfileLimitsSaga } from './limits';
import { realityCheckSaga, startRealityCheckTimerSaga } from './realityCheck';
import { getProfileWsLimitsSaga } from './realtime';

export const responsibleGamingSaga = [
  getProfileLimitsSaga,
  getProfileWsLimitsSaga,
  startRealityCheckTimerSaga,
  realityCheckSaga,
];
