import type { RootState } from '@/app/state';

/** All uploads, in the order in which they were begun. */
export const getFiles = (state: RootState) => state.profileFileUploader.queue;

/** The upload of one area. */
export const getFileUpload = (name: string) => (state: RootState) =>
  getFiles(state).find(({ identifier }) => identifier === name);
