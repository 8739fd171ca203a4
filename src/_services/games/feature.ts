/*
 * Combines the API classes, reducers and sagas of filters and contributions into one feature
 * object, and registers the filters menu as a modal.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { contributionReducer } from './contributions/reducer';
import { contributionSaga } from './contributions/sagas';
import { FiltersAPI, GamesSearchAPI } from './filters/api';
import { EFilterModalNames } from './filters/modals';
import { filtersReducers } from './filters/reducer';
import { filtersSaga } from './filters/sagas';
import { FiltersMenu } from './filters/screens/FiltersMenu';

export const games = {
  api: { GamesSearch: GamesSearchAPI, Filters: FiltersAPI },
  reducers: { filters: filtersReducers, contributions: contributionReducer },
  sagas: [filtersSaga, contributionSaga],
} satisfies Feature;

// Runs when this module is imported, which links the modal's name to its component.
RegisterModal(EFilterModalNames, { FILTERS_MENU: FiltersMenu });
