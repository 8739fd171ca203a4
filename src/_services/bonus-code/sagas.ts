/*
 * Sends a bonus code to the server for a dispatched action and reports the outcome as a
 * notification. The worker puts the success notice itself; a `BonusCodeException` from the API
 * goes to `onError`, where `createNotice` builds the error notice.
 */
import { call, put } from 'typed-redux-saga';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach } from '@/core/saga/watchers';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { getActivateBonusCode } from './actions';
import { BonusCodeException } from './exceptions';
import { EBonusCodeNotificationNames as names, sagaBonusCodeNotification } from './notifications';

export function* bonusCodeSaga() {
  // The code serves as the key for `ignoreWhileRunning`, so a repeated action is matched by its
  // code.
  yield* takeEach(getActivateBonusCode, ignoreWhileRunning(getCode, getActivateBonusCodeSaga), {
    onError: createErrorHandler([[BonusCodeException, createNotice]]),
  });
}

const getCode = ({ bonusCode }: ReturnType<typeof getActivateBonusCode>) => bonusCode;

const createNotice = ({ response: { reason, reason_cta } }: BonusCodeException) =>
  sagaBonusCodeNotification(names.bonusCodeServerError, {
    status: 'error',
    settings: { message: unescapeHtml(reason), reason_cta },
  });

function* getActivateBonusCodeSaga({ bonusCode }: ReturnType<typeof getActivateBonusCode>) {
  const { PromoBonusCode } = yield* context('API');
  // Throws if the server refuses the code, so the success notice below isn't reached then.
  yield* call(() => PromoBonusCode.activateBonusCode(bonusCode));
  // "warning" only chooses the colour: the same as for successful payments.
  yield* put(sagaBonusCodeNotification(names.bonusCodeActivated, { status: 'warning' }));
}
