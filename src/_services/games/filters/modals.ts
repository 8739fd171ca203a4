import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { FiltersLogic } from '../hooks/useFiltersLogic';

/** Settings that a category's page passes to the menu. */
export interface FiltersMenuSettings {
  /** The page's filters and search. */
  FiltersUrlManagerContext: Pick<FiltersLogic, 'SECTION' | 'SEARCH_GROUP_NAME' | 'filtersUrlManager'>;
  /** The category. */
  filter: string;
}

export const EFilterModalNames = {
  FILTERS_MENU: modalName<FiltersMenuSettings>('FILTERS_MENU', { survivesCurrencyChange: true }),
};

export const useFilterModal = creatorShowModalHook();
export const useFilterModalClose = creatorHideModalHook();
