import { lazyPart } from '@/core/lazyPart';
import { RegisterModal } from '@/system/modals/registry';
import { EFilterModalNames } from './modals';

RegisterModal({
  [EFilterModalNames.FILTERS_MENU]: lazyPart(
    async () => (await import('@/_services/games/catalogue/screens')).FiltersMenu,
  ),
});
