import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';

/** All uploads, oldest first. */
export const getFiles = (state: RootState) => state.profileFileUploader.queue;

/** The upload of an area. */
export const getFileUpload = (name: string) => (state: RootState) =>
  getFiles(state).find(({ identifier }) => identifier === name);

const getFilesOf = (names: string[]) =>
  createSelector(getFiles, (files) => files.filter(({ identifier }) => names.includes(identifier)));
/** @public Upload progress of several areas, from 0 to 1 each. */
export const getFileUploadProgress = (names: string[]) =>
  createSelector(getFilesOf(names), (files) => files.map(({ progress }) => progress));
/** @public Completed uploads of several areas. */
export const getFileUploadCompleted = (names: string[]) =>
  createSelector(getFilesOf(names), (files) => files.filter(({ complete }) => complete));
