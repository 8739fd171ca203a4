import { EGameSections } from '@/_services/games/types';
import { useJackpotsGetData } from '@/_services/jackpots/hooks';
import { FilterBlock } from './FilterBlock';

export function FiltersPage() {
  useJackpotsGetData();
  return <FilterBlock section={EGameSections.CASINO} />;
}
