import { call, put, select } from 'typed-redux-saga';
import { setUserUpdateData } from '@/_services/user/actions';
import { getLoggedUser } from '@/_services/user/selectors';
import { FieldsValidationException } from '@/core/http/exceptions';
import { go } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { EProfileNotificationNames as names, sagaProfileNotification } from '../../notifications';
import {
  getVerificationSourceOfWealth,
  refetchVerification,
  saveVerificationSourceOfWealth,
  setVerificationSourceOfWealth,
  wsUserWealthDeclarationStateChanged,
} from '../actions';
import { EStatusWealthDeclaration } from '../records';

type SaveAction = ReturnType<typeof saveVerificationSourceOfWealth>;

export function* wealthSaga() {
  yield* takeEach(saveVerificationSourceOfWealth, saveSourceOfWealth, { onError: showSaveError });
  yield* takeNewest(getVerificationSourceOfWealth, loadSourceOfWealth, {
    // A declaration that is saved or removed meanwhile is newer than the response.
    until: [setVerificationSourceOfWealth],
    onError: showLoadError,
  });
  yield* takeEach(wsUserWealthDeclarationStateChanged, wsSourceOfWealthUpdate);
}

function* saveSourceOfWealth({ poll, cb }: SaveAction) {
  const { ProfileVerification } = yield* context('API');
  yield* requestAndVerify<unknown>(
    () => ProfileVerification.saveVerificationSourceOfWealth(poll),
    // If the response is lost, the player's record shows whether the declaration was saved.
    fromPlayerRecord((user) => user.wealth_declaration === EStatusWealthDeclaration.SUBMITTED),
  );
  yield* put(setUserUpdateData({ wealth_declaration: EStatusWealthDeclaration.SUBMITTED }));
  cb?.();
  yield* put(refetchVerification());
  yield* put(setVerificationSourceOfWealth(poll));
  yield* put(sagaProfileNotification(names.profileSuccessfulWealthDeclaration, { status: 'success' }));
}

/** Shows field errors in the form, and others in a notice. */
function showSaveError(error: unknown, { cb, meta }: SaveAction & TrackedAction) {
  const isForForm = error instanceof FieldsValidationException && cb && !meta?.isUnmounted?.();
  return isForForm ? void cb(error) : errorNotice(error);
}

function* loadSourceOfWealth() {
  const { ProfileVerification } = yield* context('API');
  const { wealth_declaration } = yield* call(() => ProfileVerification.getVerificationWealthDeclaration());
  if (wealth_declaration) yield* put(setVerificationSourceOfWealth(wealth_declaration.answers));
}

/** If the player hasn't submitted a declaration, there is none to load, and the error is only logged. */
function* showLoadError(error: unknown) {
  const user = yield* select(getLoggedUser);
  if (user && user.wealth_declaration === EStatusWealthDeclaration.SUBMITTED) return errorNotice(error);
  throw error;
}

function* wsSourceOfWealthUpdate({ wealthStatus }: ReturnType<typeof wsUserWealthDeclarationStateChanged>) {
  if (!wealthStatus) return;
  yield* put(setUserUpdateData({ wealth_declaration: wealthStatus }));
  if (wealthStatus === EStatusWealthDeclaration.SUBMITTED) return;

  const isRequired = wealthStatus === EStatusWealthDeclaration.REQUIRED;
  // If a new declaration is required, the old one stays stored, since the form takes the occupation from it.
  if (!isRequired) yield* put(setVerificationSourceOfWealth(null));
  yield* put(refetchVerification());
  if (isRequired) go('/source-of-wealth');
}
