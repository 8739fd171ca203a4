/*
 * Asks for a visitor id and stores it as `fingerprintHash` on the `UserAuthentication` service, if
 * the feature is enabled.
 */
import { select } from 'typed-redux-saga';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { getFingerprintVisitorId, setFingerprintVisitorId } from './actions';

/**
 * In ms. Without an answer by then, `identifyVisitor` ends and leaves `fingerprintHash` as it was.
 */
const TIMEOUT = 3000;

/** Adds a device id to all later requests, where one is available. */
export function* identifyVisitor() {
  const { auth } = yield* select(getInitDataFeaturesSelector);
  if (!auth.enableFingerPrint) return;

  const { UserAuthentication } = yield* context('API');
  const answer = yield* putAndWait(getFingerprintVisitorId(), setFingerprintVisitorId, TIMEOUT);
  if (answer) UserAuthentication.service.fingerprintHash = answer.visitorId;
}
