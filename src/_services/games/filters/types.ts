import type { ByLang } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EGameSections } from '../types';

export interface FilterValue {
  /** In a list, 0 stands for "all"; bounds are amounts in hundredths. */
  id: number | string;
  label: string | ByLang<string>;
  icon?: string;
  disabled?: boolean;
}

export interface FilterMenuItem {
  slug: string;
  filter_type: 'array' | 'volatility' | 'boolean' | 'minmax';
  name: ByLang<string>;
  description: ByLang<string>;
  values: FilterValue[];
}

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
