/*
 * Defines the three actions that connect the footer's saga and reducer: one asks for a load, and
 * the other two carry the loaded data and the request's status into the state.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { FooterRecord } from './records';

export enum EFooterActionTypes {
  GET_FOOTER = '@footer/GET_FOOTER',
  SET_FOOTER = '@footer/SET_FOOTER',
  SET_FOOTER_STATUS = '@footer/SET_FOOTER_STATUS',
}

export const getFooterAction = defineAction(EFooterActionTypes.GET_FOOTER);
export const setFooterAction = defineAction(EFooterActionTypes.SET_FOOTER, (data: FooterRecord) => ({ data }));
export const setFooterStatusAction = defineAction(EFooterActionTypes.SET_FOOTER_STATUS, (status: ERequestStatus) => ({
  status,
}));
