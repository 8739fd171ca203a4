import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';

/** All uploads, in the order in which they were begun. */
export const getFiles = (state: RootState) => state.profileFileUploader.queue;

/** The upload of one area. */
export const getFileUpload = (name: string) => (state: RootState) =>
  getFiles(state).find(({ identifier }) => identifier === name);

const getFilesOf = (names: string[]) =>
  createSelector(getFiles, (files) => files.filter(({ identifier }) => names.includes(identifier)));
/** @public Of several areas: the shares that are uploaded, from 0 to 1. */
export const getFileUploadProgress = (names: string[]) =>
  createSelector(getFilesOf(names), (files) => files.map(({ progress }) => progress));
/** @public Of several areas: the uploads that are complete. */
export const getFileUploadCompleted = (names: string[]) =>
  createSelector(getFilesOf(names), (files) => files.filter(({ complete }) => complete));
