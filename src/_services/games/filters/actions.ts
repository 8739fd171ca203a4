import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EGameSections, GamesSearchRequest } from '../types';
import type { FilterMenuItem } from './records';

export enum EFiltersActionTypes {
  GET_FILTERS_MENU_ITEMS = '@filters/GET_FILTERS_MENU_ITEMS',
  SET_FILTERS_MENU_ITEMS = '@filters/SET_FILTERS_MENU_ITEMS',
  SET_FILTERS_MENU_STATUS = '@filters/SET_FILTERS_MENU_STATUS',
  CLEAR_FILTERS_MENU_ITEMS = '@filters/CLEAR_FILTERS_MENU_ITEMS',
  GET_MOBILE_DRAFT = '@filters/GET_MOBILE_DRAFT',
  CANCEL_MOBILE_DRAFT = '@filters/CANCEL_MOBILE_DRAFT',
  SET_MOBILE_DRAFT_COUNT = '@filters/SET_MOBILE_DRAFT_COUNT',
  CLEAR_MOBILE_DRAFT = '@filters/CLEAR_MOBILE_DRAFT',
  APPLY_MOBILE_DRAFT_GAMES = '@filters/APPLY_MOBILE_DRAFT_GAMES',
}

interface MenuKey {
  section: EGameSections;
  category: string;
}

/** The selected `filters` determine which values of the menu are disabled. */
export const getFiltersMenuItems = defineAction(
  EFiltersActionTypes.GET_FILTERS_MENU_ITEMS,
  ({ section, category, filters }: MenuKey & { filters?: GamesSearchRequest['filters'] }) => ({
    section,
    category,
    filters,
  }),
);

export const setFiltersMenuItems = defineAction(
  EFiltersActionTypes.SET_FILTERS_MENU_ITEMS,
  ({ section, category, menuItems }: MenuKey & { menuItems: FilterMenuItem[] }) => ({ section, category, menuItems }),
);

export const setFiltersMenuStatus = defineAction(
  EFiltersActionTypes.SET_FILTERS_MENU_STATUS,
  ({ section, category }: MenuKey, status: ERequestStatus) => ({ section, category, status }),
);

/** @public Not used yet. */
export const clearFiltersMenuItems = defineAction(EFiltersActionTypes.CLEAR_FILTERS_MENU_ITEMS);

/** Filters that the player has selected in the menu but not applied yet. */
export type MobileDraft = GamesSearchRequest & { category: string; searchGroupName: string };

/** Loads the number of games that match the selected filters. */
export const getMobileDraftAction = defineAction(EFiltersActionTypes.GET_MOBILE_DRAFT, (params: MobileDraft) => ({
  params,
}));

/** @public Shows the games that match the draft. */
export const applyMobileDraftAction = defineAction(EFiltersActionTypes.APPLY_MOBILE_DRAFT_GAMES);

export const setMobileDraftCountAction = defineAction(EFiltersActionTypes.SET_MOBILE_DRAFT_COUNT, (count: number) => ({
  count,
}));

export const clearMobileDraftAction = defineAction(EFiltersActionTypes.CLEAR_MOBILE_DRAFT);
