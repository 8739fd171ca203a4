import { call, put } from 'typed-redux-saga';
import { getUserInfo } from '@/_services/user/actions';
import { inBackground } from '@/core/queries/backgroundFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getVerification, setVerification, setVerificationStatus } from '../actions';

/** Loads the verification menu. */
export function* menuSaga() {
  yield* takeNewest(getVerification, loadVerification, { storeStatus: showStatus });
}

/** Silent loads show no spinner. A cancelled load reports INIT, which is ignored: a newer load has replaced it. */
function showStatus(status: ERequestStatus, { silent }: ReturnType<typeof getVerification>) {
  const isIgnored = status === ERequestStatus.INIT || (silent && status === ERequestStatus.PENDING);
  return !isIgnored && setVerificationStatus(status);
}

function* loadVerification({ silent }: ReturnType<typeof getVerification>) {
  // A silent load follows a change, such as the review of a document, which may also change the player's record.
  if (silent) yield* put(inBackground(getUserInfo()));
  const { ProfileVerification } = yield* context('API');
  yield* put(setVerification(yield* call(() => ProfileVerification.getVerification())));
}
