import { useLiveTables } from '@/_services/games/hooks/useLiveTables';
import { EGameSections } from '@/_services/games/types';
import { FilterBlock } from './FilterBlock';

export function LiveDealersFiltersPage() {
  useLiveTables();
  return <FilterBlock section={EGameSections.LIVEDEALERS} />;
}
