import { select } from 'typed-redux-saga';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { ask } from '@/core/saga/ask';
import { context } from '@/core/saga/context';
import { getFingerprintVisitorId, setFingerprintVisitorId } from './actions';

const PATIENCE = 3000;

/** Lets every later request say which device it comes from, where someone can tell. */
export function* identifyVisitor() {
  const { auth } = yield* select(getInitDataFeaturesSelector);
  if (!auth.enableFingerPrint) return;

  const { UserAuthentication } = yield* context('API');
  const answer = yield* ask(getFingerprintVisitorId(), setFingerprintVisitorId, PATIENCE);
  if (answer) UserAuthentication.service.fingerprintHash = answer.visitorId;
}
