/*
 * Defines the two ends of a free-money load: one action asks for the promotions, the other carries
 * the parsed list to the reducer.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { FreeMoneyWidget } from './types';

export enum EFreeMoneyActionTypes {
  GET_FREE_MONEY_WIDGETS = '@all_promo/GET_FREE_MONEY_WIDGETS',
  SET_FREE_MONEY_WIDGETS = '@all_promo/SET_FREE_MONEY_WIDGETS',
}

export const getFreeMoneyWidgets = defineAction(EFreeMoneyActionTypes.GET_FREE_MONEY_WIDGETS);

export const setFreeMoneyWidgets = defineAction(
  EFreeMoneyActionTypes.SET_FREE_MONEY_WIDGETS,
  (widgets: FreeMoneyWidget[]) => ({ widgets }),
);
