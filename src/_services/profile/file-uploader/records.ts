import { id, type Read, record, required } from '@/core/http/readers';

/** `document_md5` is the file's MD5 hash, which the server uses as its id. */
export const uploadedFile = record({ document_md5: required(id()) });
export type UploadedFile = Read<typeof uploadedFile>;
