import { accountSaga } from './account';
import { confirmationsSaga } from './confirmations';
import { currenciesSaga } from './currencies';
import { lostSessionSaga } from './lostSession';
import { notificationsSaga } from './notifications';
import { passwordRecoverySaga } from './passwordRecovery';
import { realtimeSaga } from './realtime';

/** Keeps the player's record in sync with the server. */
export function* userSaga() {
  yield* accountSaga();
  yield* currenciesSaga();
  yield* passwordRecoverySaga();
  yield* confirmationsSaga();
  yield* notificationsSaga();
  yield* realtimeSaga();
  yield* lostSessionSaga();
}
