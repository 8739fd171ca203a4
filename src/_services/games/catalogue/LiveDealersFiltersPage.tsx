import { useLiveTables } from '../hooks/useLiveTables';
import { EGameSections } from '../types';
import { FilterBlock } from './FilterBlock';

export function LiveDealersFiltersPage() {
  useLiveTables();
  return <FilterBlock section={EGameSections.LIVEDEALERS} />;
}
