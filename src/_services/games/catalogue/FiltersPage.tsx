/*
 * Shows the casino games in `FilterBlock` and runs the jackpots hook while mounted.
 */
import { useJackpotsGetData } from '@/_services/jackpots/hooks';
import { EGameSections } from '../types';
import { FilterBlock } from './FilterBlock';

export function FiltersPage() {
  useJackpotsGetData();
  return <FilterBlock section={EGameSections.CASINO} />;
}
