/*
 * Keeps the queue of uploads, one item for each started upload. The saga's actions find their item
 * by the upload area's identifier, fill in its progress and end it with either an error or a
 * response.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/http/readers';
import { keepState } from '@/core/redux/reset';
import {
  getFileToUpload,
  removeFileToUpload,
  setFileToUploadComplete,
  setFileToUploadError,
  setFileToUploadProgress,
} from './actions';
import { type FileUploadQueueItem, type ProfileFileUploaderState, profileFileUploaderState } from './types';

// Uploads continue when the currency or language changes.
keepState('profileFileUploader', { onCurrencyOrLanguageChange: true });

export const profileFileUploader = createReducer(profileFileUploaderState, (builder) =>
  builder
    .addCase(getFileToUpload, ({ queue }, { uploadIdentifier, files, paymentGroup }) => {
      // Starting another upload for the same area adds a second item and does not replace the
      // first.
      queue.push({ identifier: uploadIdentifier, files, paymentGroup, complete: false, progress: 0, error: '' });
    })
    .addCase(removeFileToUpload, ({ queue }, { uploadIdentifier: identifiers }) => {
      // An action removes only the first match, although it contains a list.
      const index = queue.findIndex(({ identifier }) => identifiers.includes(identifier));
      // `findIndex` gives -1 when nothing matches, and `splice(-1, 1)` would then remove the last
      // upload.
      if (index >= 0) queue.splice(index, 1);
    })
    .addCase(setFileToUploadProgress, (state, { uploadIdentifier, progress }) =>
      update(state, uploadIdentifier, { progress }),
    )
    .addCase(setFileToUploadError, (state, { uploadIdentifier, error }) => update(state, uploadIdentifier, { error }))
    .addCase(setFileToUploadComplete, (state, { uploadIdentifier, response }) =>
      update(state, uploadIdentifier, { complete: true, response }),
    ),
);

/**
 * Changes every item with the identifier, and does nothing once the files have been removed.
 */
function update({ queue }: ProfileFileUploaderState, uploadIdentifier: Id, change: Partial<FileUploadQueueItem>) {
  for (const upload of queue) if (upload.identifier === uploadIdentifier) Object.assign(upload, change);
}
