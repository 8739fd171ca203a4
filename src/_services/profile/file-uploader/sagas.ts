import { call, put, race, select, take } from 'typed-redux-saga';
import { EProfileNotificationNames, sagaProfileNotification } from '@/_services/profile/notifications';
import { unwrapResponse } from '@/core/http/answer';
import { playerText, RefusalException } from '@/core/http/exceptions';
import { context } from '@/core/saga/context';
import type { Followed } from '@/core/saga/useWork';
import { takeEach } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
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
  yield* takeEach(getFileToUpload, fileToUpload, { onError: tellFailed });
}

function* fileToUpload(upload: Upload) {
  yield* race({
    done: call(send, upload),
    // Else its answer would be taken for that of the next file in the same place.
    takenBack: call(untilTakenBack, upload.uploadIdentifier),
  });
}

function* untilTakenBack(name: string) {
  while (true) {
    const { uploadIdentifier } = (yield* take(removeFileToUpload)) as ReturnType<typeof removeFileToUpload>;
    if (uploadIdentifier.includes(name)) return;
  }
}

function* send({ uploadIdentifier, uploadType, files, cb }: Upload) {
  const { ProfileFileUploader } = yield* context('API');
  const news = requestChannel(yield* call(() => ProfileFileUploader.fileUpload(uploadType, files)));
  while (true) {
    const { answer, error, ...rest } = yield* take(news);
    if (error) throw error;
    if (answer) {
      const file = uploadedFile(unwrapResponse(answer));
      yield* put(setFileToUploadComplete(uploadIdentifier, file));
      cb?.(yield* select(getFiles));
      return;
    }
    if ('progress' in rest) yield* put(setFileToUploadProgress(uploadIdentifier, rest.progress));
  }
}

/** The error stands at the file. It is a notice, too, if the server has said it, or the player has left the page. */
function* tellFailed(failure: unknown, { uploadIdentifier, isUnmounted }: Upload & Followed) {
  const error = playerText(failure, 'Upload failed');
  yield* put(setFileToUploadError(uploadIdentifier, error));
  const isUnsent = failure instanceof UploadFailedException;
  if (isUnsent && !isUnmounted?.()) return;
  if (!isUnsent && !(failure instanceof RefusalException)) return errorNotice(failure);
  yield* put(
    sagaProfileNotification(EProfileNotificationNames.uploadFileError, { status: 'error', settings: { error } }),
  );
}
