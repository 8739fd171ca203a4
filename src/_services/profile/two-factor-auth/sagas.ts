import { call, put, select } from 'typed-redux-saga';
import { setUserUpdateData } from '@/_services/user/actions';
import { getUserField } from '@/_services/user/selectors';
import { getErrorText, ServerErrorException } from '@/core/http/exceptions';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  clearQrCode,
  getQrCode,
  postAuthCodeAction,
  setAuthCodeError,
  setAuthCodeSuccess,
  setQrCode,
  setQrCodeRequestStatus,
} from './actions';

export function* userTwoFactorAuthSaga() {
  yield* takeNewest(getQrCode, userQrCodeSaga, { storeStatus: setQrCodeRequestStatus, until: [clearQrCode] });
  yield* takeEach(postAuthCodeAction, userPostAuthCodeSaga, {
    // Shows all errors at the input. The second argument is for those that are also logged, like a lost connection.
    onError: createErrorHandler([[ServerErrorException, showFieldError]], showFieldError),
  });
}

const showFieldError = (error: unknown) => setAuthCodeError(getErrorText(error));

function* userQrCodeSaga() {
  const { UserTwoFactorAuth } = yield* context('API');
  yield* put(setQrCode(yield* call(() => UserTwoFactorAuth.getQrCode())));
}

function* userPostAuthCodeSaga({ code, wasOnWhenModalOpened }: ReturnType<typeof postAuthCodeAction>) {
  const { UserTwoFactorAuth } = yield* context('API');
  const isOnNow = Boolean(yield* select(getUserField('is_two_factor_verification_enabled')));
  const shouldBeOn = !(wasOnWhenModalOpened ?? isOnNow);
  const { is_enabled } = yield* requestAndVerify(
    () =>
      UserTwoFactorAuth.setCodeFromAuthenticator({ status: shouldBeOn ? 'enabled' : 'disabled', two_fv_code: code }),
    // If the response is lost, the player's record shows whether the setting was changed.
    fromPlayerRecord((user) => {
      // Unknown: another device has changed the setting since the modal opened, so the record proves nothing.
      if (shouldBeOn === isOnNow) return undefined;
      const isDone = Boolean(user.is_two_factor_verification_enabled) === shouldBeOn;
      return isDone && { is_enabled: shouldBeOn };
    }),
  );
  yield* put(setAuthCodeSuccess());
  yield* put(setUserUpdateData({ is_two_factor_verification_enabled: is_enabled }));
}
