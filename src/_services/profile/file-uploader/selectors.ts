/*
 * Reads the upload queue, either whole or by the identifiers of upload areas.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import type { Id } from '@/core/http/readers';

export const getFiles = (state: RootState) => state.profileFileUploader.queue;

export const getFileUpload = (name: Id) => (state: RootState) =>
  getFiles(state).find(({ identifier }) => identifier === name);

/**
 * Every call builds a new memoized selector, so a caller must hold on to it: calling this on each
 * render would filter the queue again and return a new array.
 */
const getFilesOf = (names: Id[]) =>
  createSelector(getFiles, (files) => files.filter(({ identifier }) => names.includes(identifier)));
/** @public Each from 0 to 1. */
export const getFileUploadProgress = (names: Id[]) =>
  createSelector(getFilesOf(names), (files) => files.map(({ progress }) => progress));
/** @public Not used yet. */
export const getFileUploadCompleted = (names: Id[]) =>
  createSelector(getFilesOf(names), (files) => files.filter(({ complete }) => complete));
