import { type Read, record, required, text } from '@/core/http/readers';

/** `document_md5` is the file's MD5 hash, which the server uses as its id. */
export const uploadedFile = record({ document_md5: required(text()) });
export type UploadedFile = Read<typeof uploadedFile>;
