/*
 * Describes the filters feature with its API and reducer. Importing the module also has a side
 * effect: it registers `FiltersMenu` under its modal name.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { FiltersAPI } from './api';
import { EFilterModalNames } from './modals';
import { filtersReducers } from './reducer';
import { filtersSaga } from './sagas';
import { FiltersMenu } from './screens/FiltersMenu';

export const filters = {
  api: { Filters: FiltersAPI },
  reducers: { filters: filtersReducers },
  workflows: [filtersSaga],
} satisfies Feature;

RegisterModal(EFilterModalNames, { FILTERS_MENU: FiltersMenu });
