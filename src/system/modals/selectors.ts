import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getModals = (state: RootState) => state.systemModal;

export const isModalExist = (id: string) =>
  createSelector(getModals, (modals) => modals.some((modal) => modal.id === id));
