import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { EGameSections } from '../types';

interface FilterMenu {
  section: EGameSections;
  category: string;
}

/** @public Not used yet. */
export const getFilters = (state: RootState) => state.filters;

/** Filter groups of a category. Undefined until they are loaded. */
export const getCasinoFiltersBySection =
  ({ category }: Pick<FilterMenu, 'category'>) =>
  (state: RootState) =>
    state.filters.casino[category];

export const getLiveDealersFiltersBySection =
  ({ category }: Pick<FilterMenu, 'category'>) =>
  (state: RootState) =>
    state.filters.livedealers[category];

export const getGamesFiltersBySection = ({ section, category }: FilterMenu) =>
  section === EGameSections.CASINO
    ? getCasinoFiltersBySection({ category })
    : getLiveDealersFiltersBySection({ category });

export const getFiltersMenuStatus =
  ({ section, category }: FilterMenu) =>
  (state: RootState) =>
    state.filters.menuStatus[section][category] ?? ERequestStatus.INIT;

/** Number of games that match the filters selected in the menu, and the status of the request for it. */
export const getMobileDraftFiltersSelector = () => (state: RootState) => state.filters.mobileDraft;
