import { documentsSaga } from './documents';
import { lostPicturesSaga } from './lostPictures';
import { menuSaga } from './menu';
import { phoneSaga } from './phone';
import { wealthSaga } from './wealth';

export function* getVerificationSaga() {
  yield* menuSaga();
  yield* phoneSaga();
  yield* documentsSaga();
  yield* lostPicturesSaga();
  yield* wealthSaga();
}
