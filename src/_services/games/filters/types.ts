import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EGameSections } from '../types';
import type { FilterMenuItem } from './records';

/** Each section's menus are kept by category. */
export interface FiltersState extends Record<EGameSections, Record<string, FilterMenuItem[]>> {
  /** How the request of each menu goes, by section and category. */
  menuStatus: Record<EGameSections, Record<string, ERequestStatus>>;
  /** What the menu's choice would bring before it is applied. */
  mobileDraft?: { count?: number; status: ERequestStatus };
}

export const filtersState: FiltersState = {
  casino: {},
  livedealers: {},
  menuStatus: { casino: {}, livedealers: {} },
  mobileDraft: undefined,
};
