import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EGameSections } from '../types';
import type { FilterMenuItem } from './records';

/** Filter groups by section and category. */
export interface FiltersState extends Record<EGameSections, Record<string, FilterMenuItem[]>> {
  /** Request status by section and category. */
  menuStatus: Record<EGameSections, Record<string, ERequestStatus>>;
  /** Number of games that match the selected filters, before they are applied. */
  mobileDraft?: { count?: number; status: ERequestStatus };
}

export const filtersState: FiltersState = {
  casino: {},
  livedealers: {},
  menuStatus: { casino: {}, livedealers: {} },
  mobileDraft: undefined,
};
