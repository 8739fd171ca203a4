/*
 * Registers `FiltersMenu` as a modal on import, and exports nothing.
 */
import { RegisterModal } from '@/system/modals/registry';
import { EFilterModalNames } from './modals';
import { FiltersMenu } from './screens/FiltersMenu';

RegisterModal(EFilterModalNames, { FILTERS_MENU: FiltersMenu });
