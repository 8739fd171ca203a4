import { call, put } from 'typed-redux-saga';
import { EAuthModalNames, sagaAuthModalClose } from '@/_services/auth/modals';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { tellError } from '@/system/notifications/system';
import { postBiometricsLogin, postBiometricsRegister, setAuthWithSid } from '../actions';
import { KeyChainManager } from '../keyChainManager';
import { EBiometricAuth } from '../types';

export function* userBiometricsLoginCustomSaga() {
  yield* takeEach(postBiometricsRegister, userBiometricsRegistrationSaga);
  yield* takeEach(postBiometricsLogin, userBiometricsLoginSaga, { tell: tellError });
}

/** The server gets the public key; the phone keeps the private one, with the token that names the pair. */
function* userBiometricsRegistrationSaga({ keyPair }: ReturnType<typeof postBiometricsRegister>) {
  let choice = EBiometricAuth.SKIP;
  try {
    const { UserAuthentication } = yield* context('API');
    const { token } = yield* call([UserAuthentication, 'authBiometricsRegister'], keyPair.publicKey);
    const isKept = token && (yield* call(KeyChainManager.setSecretData, token, keyPair.privateKey));
    if (isKept) choice = EBiometricAuth.TRUE;
  } catch (error) {
    logFailure(error);
  }
  yield* call(() => localStorageManager.setValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE, choice).catch(logFailure));
  yield* put(sagaAuthModalClose(EAuthModalNames.biometricRegistrationPromptModal));
}

function* userBiometricsLoginSaga({ login, nextPathName }: ReturnType<typeof postBiometricsLogin>) {
  const { UserAuthentication } = yield* context('API');
  const { sid } = yield* call([UserAuthentication, 'authBiometricsLogin'], login);
  if (!sid) throw new Error('The answer names no session');
  yield* put(setAuthWithSid(sid, nextPathName));
}
