import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { EFilterModalNames } from './modals';

RegisterModal(EFilterModalNames, { FILTERS_MENU: later('FiltersMenu') });
