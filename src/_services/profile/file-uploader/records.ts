import { type Read, record, required, text } from '@/core/http/readers';

/** `document_md5` is the digest by which the server identifies the file. */
export const uploadedFile = record({ document_md5: required(text()) });
export type UploadedFile = Read<typeof uploadedFile>;
