import { phoneSaga } from './phone';

export function* getVerificationSaga() {
  yield* phoneSaga();
}
