/*
 * Sends files to the endpoint that belongs to their purpose, as a multipart form.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { appendFile, type UploadFile } from '@/platform/upload';
import { ETargetUpload } from './types';

/**
 * The record is partial, so a purpose may lack a path; `fileUpload` then throws before it builds a
 * form.
 */
const paths: Partial<Record<ETargetUpload, string>> = { [ETargetUpload.VERIFICATION]: '/jsapi/document/upload' };

export class ProfileFileUploaderAPI extends ServerApi {
  /** Starts the upload and returns the pending request. */
  async fileUpload(uploadType: ETargetUpload, files: UploadFile[]) {
    const path = paths[uploadType];
    if (!path) throw new Error('Undefined upload type');
    const form = new FormData();
    // Awaiting each file in turn keeps their order under the shared field name.
    for (const file of files) await appendFile(form, 'file', file);
    return this.service.postNative(path, form);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileFileUploader: ProfileFileUploaderAPI;
  }
}
