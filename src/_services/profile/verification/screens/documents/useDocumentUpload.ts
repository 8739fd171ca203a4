import { createPath } from 'history';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getFileToUpload, removeFileToUpload } from '@/_services/profile/file-uploader/actions';
import { getFiles } from '@/_services/profile/file-uploader/selectors';
import { ETargetUpload, type FileUploadQueueItem } from '@/_services/profile/file-uploader/types';
import {
  useDragAndDropTranslationMessages,
  useVerificationTranslationMessages,
} from '@/_services/profile/profileTranslationMessages';
import { getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { history } from '@/core/routing/history';
import { useWork } from '@/core/saga/useWork';
import { deleteCopies } from '@/platform/pickedCopies';
import type { PickedFile } from '@/platform/pickFile';
import { getVerificationSaveDocument } from '../../actions';
import { pickFor } from '../../lostPictures';
import { addFiles, EFileStatuses, type FileItem, readFileState } from './fileItems';

const readSent = (queue: FileUploadQueueItem[], area: string): FileItem[] =>
  queue
    .filter(({ identifier }) => identifier === area)
    .flatMap(({ files }) => files)
    .map(({ uri, type, name }) => ({ _id: uri, file: { uri, type, fileName: name }, error: '' }));

/** The files of all upload areas of a page, and their way to the server. */
export function useDocumentUpload(documentType: string[], paymentGroup?: string) {
  const dispatch = useDispatch();
  const work = useWork();
  const { getState } = useStore<RootState>();
  const queue = useSelector(getFiles);
  const { fileToBig } = useDragAndDropTranslationMessages();
  const { fileAlreadyAdded } = useVerificationTranslationMessages();
  const [files, setFiles] = useState<Partial<Record<string, FileItem[]>>>({});
  // Whoever has left the page finds there what is still on its way.
  const filesOf = (name: string, all = files) => all[name] ?? readSent(queue, name);

  const deleteUnsent = useEffectEvent(() => {
    const sent = getFiles(getState()).flatMap((upload) => upload.files.map(({ uri }) => uri));
    const held = Object.values(files).flatMap((own = []) => own.map(({ file }) => file.uri));
    deleteCopies(held.filter((uri) => !sent.includes(uri)));
  });
  useEffect(() => () => deleteUnsent(), []);

  const change = (name: string, list: (own: FileItem[], held: FileItem[]) => FileItem[]) => {
    setFiles((all) => ({
      ...all,
      [name]: list(
        filesOf(name, all),
        Object.values(all).flatMap((files) => files ?? []),
      ),
    }));
    dispatch(removeFileToUpload([name]));
  };

  /** Makes documents of the area's upload, and of those before it that could not be saved. */
  const saveUploaded = (name: string) => (queue: FileUploadQueueItem[]) => {
    for (const { identifier, response, error, paymentGroup: group } of queue) {
      if (response && (identifier === name || error)) {
        dispatch(getVerificationSaveDocument(identifier, response.document_md5, group));
      }
    }
    setFiles((all) => ({ ...all, [name]: undefined }));
  };

  /** Areas that hold files which can go, and haven't gone yet. */
  const waiting = (queue: FileUploadQueueItem[]) =>
    documentType.filter((name) => {
      const list = filesOf(name);
      const isSent = queue.some(({ identifier }) => identifier === name);
      return (
        list.length > 0 && !isSent && list.every((file) => readFileState(file).status !== EFileStatuses.ERROR_OTHER)
      );
    });

  const handleSaveButtonOneItem = (name: string) => {
    work(
      getFileToUpload({
        uploadIdentifier: name,
        uploadType: ETargetUpload.VERIFICATION,
        files: filesOf(name).map(({ file: { uri, type = '', fileName = '' } }) => ({ uri, type, name: fileName })),
        paymentGroup,
        cb: saveUploaded(name),
      }),
    );
  };

  return {
    filesOf,
    open: <Picked>(area: string, way: () => Promise<Picked>, isPhoto: boolean) => {
      const held = documentType.map((name) => [name, filesOf(name).map(({ file }) => file)]);
      const place = createPath(history.location);
      const player = getUserId(getState()) || '';
      return pickFor({ player, place, held: Object.fromEntries(held), area, isPhoto }, way);
    },
    showSaveButton: documentType.some((name) => filesOf(name).length > 0),
    onFilesAdd: (name: string, picked: PickedFile[]) =>
      change(name, (own, held) => [...own, ...addFiles(picked, held, { fileToBig, fileAlreadyAdded })]),
    remove: (name: string, id: string) => {
      deleteCopies(filesOf(name).flatMap(({ _id, file }) => (_id === id ? file.uri : [])));
      change(name, (own) => own.filter((file) => file._id !== id));
    },
    canSave: waiting(queue).length > 0,
    // A second press may come before the page has drawn what the first one sent.
    handleSaveButton: () => waiting(getFiles(getState())).forEach(handleSaveButtonOneItem),
  };
}
