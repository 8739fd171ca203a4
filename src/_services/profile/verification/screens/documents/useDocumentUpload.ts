/*
 * Manages the files of a page with several upload areas, from picking to saving the uploaded
 * documents. The page's own selection is held in local state, while the upload queue in the store
 * supplies the files of areas without one. Saving sends each ready area to the queue, and once the
 * upload calls back, the returned document ids are saved and the local selection is dropped.
 * Copies of picked files are deleted when a file is removed or when the page closes before they
 * were queued.
 */
import { createPath } from 'history';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import type { Id } from '@/core/http/readers';
import { history } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { deleteCopies } from '@/platform/pickedCopies';
import type { PickedFile } from '@/platform/pickFile';
import { getFileToUpload, removeFileToUpload } from '../../../file-uploader/actions';
import { getFiles } from '../../../file-uploader/selectors';
import { ETargetUpload, type FileUploadQueueItem } from '../../../file-uploader/types';
import {
  useDragAndDropTranslationMessages,
  useVerificationTranslationMessages,
} from '../../../profileTranslationMessages';
import { getVerificationSaveDocument } from '../../actions';
import { openPicker } from '../../interruptedSelection';
import { createFileItems, type FileItem } from './fileItems';

/**
 * Gives queued files the shape of selected ones. The URI serves as id, so it stays the same on
 * each render, and the error is empty because the upload's own error is read from the queue.
 */
const getQueuedFiles = (queue: FileUploadQueueItem[], area: Id): FileItem[] =>
  queue
    .filter(({ identifier }) => identifier === area)
    .flatMap(({ files }) => files)
    .map(({ uri, type, name }) => ({ _id: uri, file: { uri, type, fileName: name }, error: '' }));

/** `documentType` contains the names of the page's upload areas. */
export function useDocumentUpload(documentType: Id[], paymentGroup?: Id) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const { getState } = useStore<RootState>();
  const queue = useSelector(getFiles);
  const { fileToBig } = useDragAndDropTranslationMessages();
  const { fileAlreadyAdded } = useVerificationTranslationMessages();
  // An area that is missing or undefined here falls back to the queue. An empty array doesn't: it
  // means that the player removed the area's files.
  const [files, setFiles] = useState<Partial<Record<string, FileItem[]>>>({});
  const getAreaFiles = (area: Id, all = files) => all[area] ?? getQueuedFiles(queue, area);

  // An effect event, so that the cleanup below sees the files of the last render although its
  // effect has no dependencies. The queue is read from the store, since an upload may have been
  // added after that render. Queued files keep their copies, which the upload still has to read.
  const deleteUnsentCopies = useEffectEvent(() => {
    const queuedUris = getFiles(getState()).flatMap((upload) => upload.files.map(({ uri }) => uri));
    const selectedUris = Object.values(files).flatMap((items = []) => items.map(({ file }) => file.uri));
    deleteCopies(selectedUris.filter((uri) => !queuedUris.includes(uri)));
  });
  useEffect(() => () => deleteUnsentCopies(), []);

  // `areaFiles` are the files the area shows, including queued ones, whereas `pageFiles` are the
  // local selections of all areas.
  const changeFiles = (area: Id, update: (areaFiles: FileItem[], pageFiles: FileItem[]) => FileItem[]) => {
    // Works on `all` instead of `files`, so that two changes before a render build on each other.
    // Queued files come from this render's `queue`, so they move into the selection even though
    // their queue entry is removed right after.
    setFiles((all) => ({
      ...all,
      [area]: update(
        getAreaFiles(area, all),
        Object.values(all).flatMap((files) => files ?? []),
      ),
    }));
    // The area's earlier upload is outdated.
    dispatch(removeFileToUpload([area]));
  };

  const saveUploaded = (area: Id) => (queue: FileUploadQueueItem[]) => {
    // An upload without a response has no document id yet, so there is nothing to save. Each
    // document is saved with the payment group it was uploaded with, which may differ from this
    // page's.
    for (const { identifier, response, error, paymentGroup: group } of queue) {
      // Also retries other areas' documents that were uploaded, but couldn't be saved.
      if (response && (identifier === area || error)) {
        dispatch(getVerificationSaveDocument(identifier, response.document_md5, group));
      }
    }
    // Without a selection, the area shows the files in the upload queue.
    setFiles((all) => ({ ...all, [area]: undefined }));
  };

  // An area is ready if it has files, none of them has an error and it isn't in the queue already.
  // One faulty file therefore holds back its own area, but not the others.
  const findReadyAreas = (queue: FileUploadQueueItem[]) =>
    documentType.filter((area) => {
      const list = getAreaFiles(area);
      const isQueued = queue.some(({ identifier }) => identifier === area);
      return list.length > 0 && !isQueued && list.every(({ error }) => !error);
    });

  const handleSaveButtonOneItem = (area: Id) => {
    // Unlike `dispatch`, this tells the saga whether the page is still open.
    dispatchAndWait(
      getFileToUpload({
        uploadIdentifier: area,
        uploadType: ETargetUpload.VERIFICATION,
        files: getAreaFiles(area).map(({ file: { uri, type = '', fileName = '' } }) => ({ uri, type, name: fileName })),
        paymentGroup,
        cb: saveUploaded(area),
      }),
    );
  };

  return {
    getAreaFiles,
    /** Stores the page's files, in case the system kills the app while the picker is open. */
    runPicker: <Picked>(area: Id, picker: () => Promise<Picked>, isPhoto: boolean) => {
      // Covers each area of the page, not just the one being picked for, as the selections of all
      // of them would be lost with the app.
      const pageFiles = documentType.map((name) => [name, getAreaFiles(name).map(({ file }) => file)]);
      const pageUrl = createPath(history.location);
      const player = getUserId(getState()) || '';
      return openPicker({ player, pageUrl, selectedFiles: Object.fromEntries(pageFiles), area, isPhoto }, picker);
    },
    showSaveButton: documentType.some((area) => getAreaFiles(area).length > 0),
    // Duplicates are looked for in the selections of the whole page, so a file chosen in one area
    // is reported when it is picked again in another.
    onFilesAdd: (area: Id, picked: PickedFile[]) =>
      changeFiles(area, (areaFiles, pageFiles) => [
        ...areaFiles,
        ...createFileItems(picked, pageFiles, { fileToBig, fileAlreadyAdded }),
      ]),
    remove: (area: Id, id: string) => {
      // Has to come before the change, while the list still contains the file and its URI.
      deleteCopies(getAreaFiles(area).flatMap(({ _id, file }) => (_id === id ? file.uri : [])));
      changeFiles(area, (areaFiles) => areaFiles.filter((file) => file._id !== id));
    },
    canSave: findReadyAreas(queue).length > 0,
    // Reads the current state, as a second press may come before the page has rerendered.
    handleSaveButton: () => findReadyAreas(getFiles(getState())).forEach(handleSaveButtonOneItem),
  };
}
