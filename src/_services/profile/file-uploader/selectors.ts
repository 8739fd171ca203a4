import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import type { Id } from '@/core/http/readers';

/** All uploads, oldest first. */
export const getFiles = (state: RootState) => state.profileFileUploader.queue;

/** The upload of an area. */
export const getFileUpload = (name: Id) => (state: RootState) =>
  getFiles(state).find(({ identifier }) => identifier === name);

const getFilesOf = (names: Id[]) =>
  createSelector(getFiles, (files) => files.filter(({ identifier }) => names.includes(identifier)));
/** @public Upload progress of several areas, from 0 to 1 each. */
export const getFileUploadProgress = (names: Id[]) =>
  createSelector(getFilesOf(names), (files) => files.map(({ progress }) => progress));
/** @public Completed uploads of several areas. */
export const getFileUploadCompleted = (names: Id[]) =>
  createSelector(getFilesOf(names), (files) => files.filter(({ complete }) => complete));
