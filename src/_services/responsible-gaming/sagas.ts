/**
 * Exports a list of three sagas that finish without any effect.
 */
function* getProfileLimitsSaga() {}

function* getProfileWsLimitsSaga() {}

function* startRealityCheckTimerSaga() {}

export const responsibleGamingSaga = [getProfileLimitsSaga, getProfileWsLimitsSaga, startRealityCheckTimerSaga];
