import { documentsSaga } from './documents';
import { interruptedSelectionSaga } from './interruptedSelection';
import { menuSaga } from './menu';
import { phoneSaga } from './phone';
import { wealthSaga } from './wealth';

export function* getVerificationSaga() {
  yield* menuSaga();
  yield* phoneSaga();
  yield* documentsSaga();
  yield* interruptedSelectionSaga();
  yield* wealthSaga();
}
