import { call, put, select } from 'typed-redux-saga';
import { setSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { getVerification, setVerification, setVerificationStatus } from '../actions';
import { getVerificationStatus } from '../selectors';

/** Keeps the list of all that can be verified. */
export function* menuSaga() {
  yield* takeNewest(getVerification, verification, { status: showStatus, live: true });
  yield* takeEach(setSystemLang, languageChange);
}

/** A load that is dropped for a newer one leaves the status to that. */
function showStatus(status: ERequestStatus, { silent }: ReturnType<typeof getVerification>) {
  const isUnseen = status === ERequestStatus.INIT || (silent && status === ERequestStatus.PENDING);
  return !isUnseen && setVerificationStatus(status);
}

function* verification() {
  const { ProfileVerification } = yield* context('API');
  yield* put(setVerification(yield* call(() => ProfileVerification.getVerification())));
}

/** Its texts come in the player's language. */
function* languageChange() {
  if ((yield* select(getVerificationStatus)) === ERequestStatus.FULFILLED) yield* put(getVerification());
}
