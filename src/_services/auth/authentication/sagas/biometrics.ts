/*
 * Registers a key pair for biometric sign-in and later signs in with it. Registration sends the
 * public key, puts the returned token and the private key into the keychain, and stores whether
 * the player now uses biometrics. Sign-in exchanges a signed token for a session id and passes it
 * on with `setAuthWithSid`.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';
import { ServerErrorException } from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { hideModal } from '@/system/modals/actions';
import { errorNotice } from '@/system/notifications/system';
import { EAuthModalNames, sagaAuthModalClose } from '../../modals';
import { signInCancelActions } from '../../signInActions';
import { postBiometricsLogin, postBiometricsRegister, setAuthWithSid } from '../actions';
import { biometricSetupFailedNotice } from '../biometricNotice';
import { KeyChainManager, skipBiometrics } from '../keyChainManager';
import { EBiometricAuth } from '../types';

export function* userBiometricsLoginCustomSaga() {
  yield* takeEach(postBiometricsRegister, userBiometricsRegistrationSaga);
  yield* takeEach(postBiometricsLogin, userBiometricsLoginSaga, { onError: errorNotice, until: signInCancelActions });
}

function* userBiometricsRegistrationSaga({ keyPair }: ReturnType<typeof postBiometricsRegister>) {
  let isRegistered = false;
  try {
    const { UserAuthentication } = yield* context('API');
    // If the prompt is closed first, the race drops the response, so nothing is stored and the
    // earlier choice stays as it is.
    const { response } = yield* race({
      response: call(() => UserAuthentication.authBiometricsRegister(keyPair.publicKey)),
      closed: take(isPromptClosed),
    });
    if (!response) return;
    if (response.token) {
      isRegistered = yield* call(KeyChainManager.setSecretData, response.token, keyPair.privateKey);
    }
  } catch (error) {
    logFailure(error);
  }
  // A missing token, a failed request and a keychain error all leave `isRegistered` false, which
  // removes the key and stores SKIP.
  yield* call(isRegistered ? storeEnabled : skipBiometrics);
  // The race is over by now, so this close isn't mistaken for the player's own.
  yield* put(sagaAuthModalClose(EAuthModalNames.biometricRegistrationPromptModal));
  if (!isRegistered) yield* put(biometricSetupFailedNotice);
}

const storeEnabled = () => localStorageManager.setValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE, EBiometricAuth.TRUE);

const isPromptClosed = (action: Action) =>
  hideModal.match(action) && action.id === EAuthModalNames.biometricRegistrationPromptModal;

function* userBiometricsLoginSaga({ login, nextPathName }: ReturnType<typeof postBiometricsLogin>) {
  const { UserAuthentication } = yield* context('API');
  try {
    const { sid } = yield* call(() => UserAuthentication.authBiometricsLogin(login));
    // A plain `Error`, so the `catch` below passes it on without clearing the stored choice.
    if (!sid) throw new Error('The response contains no session id');
    // An earlier rejected sign-in may have cleared this choice (see `catch`).
    yield* call(storeEnabled);
    yield* put(setAuthWithSid(sid, nextPathName));
  } catch (error) {
    // The server may have deleted the key, so the next sign-in offers a new one. The old key is kept, because it works
    // again after a self-exclusion.
    if (error instanceof ServerErrorException) {
      yield* call(() => localStorageManager.clearValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE));
    }
    throw error;
  }
}
