/*
 * Shows the live tables in `FilterBlock` and runs the hook for their updates while mounted.
 */
import { useLiveTableUpdates } from '../hooks/useLiveTableUpdates';
import { EGameSections } from '../types';
import { FilterBlock } from './FilterBlock';

export function LiveDealersFiltersPage() {
  useLiveTableUpdates();
  return <FilterBlock section={EGameSections.LIVEDEALERS} />;
}
