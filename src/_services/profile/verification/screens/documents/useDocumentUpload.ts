import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getFileToUpload, removeFileToUpload } from '@/_services/profile/file-uploader/actions';
import { getFileUpload } from '@/_services/profile/file-uploader/selectors';
import { ETargetUpload, type FileUploadQueueItem } from '@/_services/profile/file-uploader/types';
import type { RootState } from '@/app/reducers';
import type { PickedFile } from '@/platform/pickFile';
import { getVerificationSaveDocument } from '../../actions';
import { useVerificationTranslationMessages } from '../../documentMessages';
import { addFiles, type FileItem, readFileState } from './fileItems';

/** The files of all upload areas of a page, and their way to the server. */
export function useDocumentUpload(documentType: string[], paymentGroup?: string) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const texts = useVerificationTranslationMessages();
  const [files, setFiles] = useState<Partial<Record<string, FileItem[]>>>({});
  const filesOf = (name: string) => files[name] ?? [];

  const change = (name: string, list: (own: FileItem[], held: FileItem[]) => FileItem[]) => {
    setFiles((all) => ({
      ...all,
      [name]: list(
        all[name] ?? [],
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
    setFiles((all) => ({ ...all, [name]: [] }));
  };

  const upload = (name: string) => {
    const running = getFileUpload(name)(store.getState());
    const list = filesOf(name);
    if (running || !list.length || list.some((file) => readFileState(file).status === 'error')) return;
    dispatch(
      getFileToUpload({
        uploadIdentifier: name,
        uploadType: ETargetUpload.VERIFICATION,
        files: list.map(({ file: { uri, type = '', fileName = '' } }) => ({ uri, type, name: fileName })),
        paymentGroup,
        cb: saveUploaded(name),
      }),
    );
  };

  return {
    filesOf,
    hasFiles: documentType.some((name) => filesOf(name).length > 0),
    add: (name: string, picked: PickedFile[]) =>
      change(name, (own, held) => [...own, ...addFiles(picked, held, texts)]),
    remove: (name: string, id: string) => change(name, (own) => own.filter((file) => file.id !== id)),
    save: () => documentType.forEach(upload),
  };
}
