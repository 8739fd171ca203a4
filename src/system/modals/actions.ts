import { defineAction } from '@/core/redux/defineAction';
import type { ModalRecord } from './types';

export enum ESystemModalActionTypes {
  SHOW_SYSTEM_MODAL = '@modal/SHOW_SYSTEM_MODAL',
  SET_PUSH_SYSTEM_MODAL = '@modal/SET_PUSH_SYSTEM_MODAL',
  SET_PREPEND_SYSTEM_MODAL = '@modal/SET_PREPEND_SYSTEM_MODAL',
  CHANGE_SYSTEM_MODAL = '@modal/CHANGE_SYSTEM_MODAL',
  HIDE_SYSTEM_MODAL = '@modal/HIDE_SYSTEM_MODAL',
  REMOVE_SYSTEM_ALL_MODAL = '@modal/REMOVE_SYSTEM_ALL_MODAL',
}

const createModalPayload = (modal: ModalRecord, childModal = false) => ({ modal, childModal });

export const showModal = defineAction(ESystemModalActionTypes.SHOW_SYSTEM_MODAL, createModalPayload);
export const setPushSystemModal = defineAction(ESystemModalActionTypes.SET_PUSH_SYSTEM_MODAL, createModalPayload);
export const setPrependSystemModal = defineAction(ESystemModalActionTypes.SET_PREPEND_SYSTEM_MODAL, createModalPayload);
/** Replaces the settings of an open modal, which keeps its state. */
export const changeModal = defineAction(ESystemModalActionTypes.CHANGE_SYSTEM_MODAL, (modal: ModalRecord) => ({
  modal,
}));
export const hideModal = defineAction(ESystemModalActionTypes.HIDE_SYSTEM_MODAL, (id: string) => ({ id }));
export const removeAllModal = defineAction(ESystemModalActionTypes.REMOVE_SYSTEM_ALL_MODAL);
