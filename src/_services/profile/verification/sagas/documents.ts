import { call, put, select } from 'typed-redux-saga';
import { getErrorText } from '@/core/http/exceptions';
import type { Id } from '@/core/http/readers';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { deleteCopies } from '@/platform/pickedCopies';
import { ESystemNotificationNames, sagaSystemNotificationClose } from '@/system/notifications/system';
import { removeFileToUpload, setFileToUploadError } from '../../file-uploader/actions';
import { getFileUpload } from '../../file-uploader/selectors';
import { EProfileNotificationNames as names, sagaProfileNotification } from '../../notifications';
import { getVerificationSaveDocument, refetchVerification } from '../actions';

type SaveAction = ReturnType<typeof getVerificationSaveDocument>;

export function* documentsSaga() {
  yield* takeEach(getVerificationSaveDocument, saveDocument, { onError: showSaveError });
}

function* saveDocument({ documentType, md5, payment }: SaveAction) {
  if (yield* findUpload(documentType, md5)) yield* put(setFileToUploadError(documentType, ''));

  const { ProfileVerification } = yield* context('API');
  const document = { document_md5: md5, document_type: documentType, payment_group: payment };
  yield* call(() => ProfileVerification.verificationSaveDocument(document));

  const upload = yield* findUpload(documentType, md5);
  if (upload) {
    yield* put(removeFileToUpload([documentType]));
    deleteCopies(upload.files.map(({ uri }) => uri));
  }
  // The player has done what this notice asks for.
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.documentsRequiredAlert));
  yield* put(sagaProfileNotification(names.uploadFileSuccess, { status: 'success' }));
  yield* put(refetchVerification());
}

function* showSaveError(failure: unknown, { documentType, md5 }: SaveAction) {
  const error = getErrorText(failure);
  // Marks the document as not saved: `useDocumentUpload` saves it again with the player's next upload.
  if (yield* findUpload(documentType, md5)) yield* put(setFileToUploadError(documentType, error));
  return sagaProfileNotification(names.uploadFileError, { status: 'error', settings: { error } });
}

/** Returns the upload, unless the player has replaced the file meanwhile. */
function* findUpload(documentType: Id, md5: Id) {
  const upload = yield* select(getFileUpload(documentType));
  return upload?.response?.document_md5 === md5 ? upload : undefined;
}
