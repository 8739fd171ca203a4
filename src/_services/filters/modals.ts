/*
 * Names the filters modal and creates hooks to show and hide modals.
 */
import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export enum EFilterModalNames {
  FILTERS_MENU = 'FILTERS_MENU',
}

export const useFilterModal = creatorShowModalHook();
export const useFilterModalClose = creatorHideModalHook();
