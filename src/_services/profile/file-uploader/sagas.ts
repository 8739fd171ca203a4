/*
 * Carries an upload from the request to its result. Each `getFileToUpload` starts a race between
 * sending the files and their removal. While sending, events from the request channel become
 * progress actions and finally a completion action. An error thrown on the way ends up in
 * `showUploadError`, which stores its text and decides about a notice.
 */
import { call, put, race, select, take } from 'typed-redux-saga';
import { getErrorText, ServerErrorException } from '@/core/http/exceptions';
import type { Id } from '@/core/http/readers';
import { unwrapResponse } from '@/core/http/response';
import { context } from '@/core/saga/context';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { takeEach } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
import { EProfileNotificationNames, sagaProfileNotification } from '../notifications';
import {
  getFileToUpload,
  removeFileToUpload,
  setFileToUploadComplete,
  setFileToUploadError,
  setFileToUploadProgress,
} from './actions';
import { UploadFailedException } from './exceptions';
import { uploadedFile } from './records';
import { requestChannel } from './requestChannel';
import { getFiles } from './selectors';

type Upload = ReturnType<typeof getFileToUpload>;

export function* fileUploadSaga() {
  yield* takeEach(getFileToUpload, uploadFiles, { onError: showUploadError });
}

/** Stops if the files are removed, or else new files with the same id would get the old response. */
function* uploadFiles(upload: Upload) {
  yield* race({
    isDone: call(sendFiles, upload),
    isRemoved: call(waitUntilRemoved, upload.uploadIdentifier),
  });
}

/**
 * Removals of other areas pass through here too, so the loop goes on until a list contains this
 * identifier.
 */
function* waitUntilRemoved(identifier: Id) {
  while (true) {
    const { uploadIdentifier: ids } = (yield* take(removeFileToUpload)) as ReturnType<typeof removeFileToUpload>;
    if (ids.includes(identifier)) return;
  }
}

function* sendFiles({ uploadIdentifier, uploadType, files, cb }: Upload) {
  const { ProfileFileUploader } = yield* context('API');
  const channel = requestChannel(yield* call(() => ProfileFileUploader.fileUpload(uploadType, files)));
  while (true) {
    // The response or error comes before `END`, so the loop returns or throws before it could take
    // `END`, which would terminate the saga.
    const event = yield* take(channel);
    if (event.error) throw event.error;
    if (event.response) {
      // The file is read before completion is dispatched, so an answer that cannot be read does
      // not mark the upload complete.
      const file = uploadedFile(unwrapResponse(event.response));
      yield* put(setFileToUploadComplete(uploadIdentifier, file));
      // Selected after the `put`, so the callback's queue already holds the response.
      cb?.(yield* select(getFiles));
      return;
    }
    yield* put(setFileToUploadProgress(uploadIdentifier, event.progress));
  }
}

/** Shows the error beside the file and as a notice. While the page is open, a failed upload needs no notice. */
function* showUploadError(failure: unknown, { uploadIdentifier, meta }: Upload & TrackedAction) {
  const error = getErrorText(failure, 'Upload failed');
  yield* put(setFileToUploadError(uploadIdentifier, error));
  const isUploadFailure = failure instanceof UploadFailedException;
  // An action without `isUnmounted` counts as coming from an open page.
  const isPageOpen = !meta?.isUnmounted?.();
  if (isUploadFailure && isPageOpen) return;
  // An unexpected error: `takeEach` logs it and dispatches the returned notice.
  if (!isUploadFailure && !(failure instanceof ServerErrorException)) return errorNotice(failure);
  // Reached by server errors, and by failed uploads whose page has closed.
  yield* put(
    sagaProfileNotification(EProfileNotificationNames.uploadFileError, { status: 'error', settings: { error } }),
  );
}
