import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getLiveDealersAllPromo } from '@/_services/all-promo/actions';
import {
  getAllPromoStatus,
  getLiveDealersAllPromoSelector,
  getTournamentsIdsFromLiveDealersAllPromoSelector,
} from '@/_services/all-promo/selectors';
import { getGamesForMain } from '@/_services/games/actions';
import { useLiveTables } from '@/_services/games/hooks/useLiveTables';
import {
  getLiveDealersGamesForMainBySelector,
  getLiveDealersGamesForMainStatusSelector,
} from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useTournamentsSubscribe } from '@/_services/tournaments/hooks';
import { getReader } from '@/_services/user/selectors';
import { EWidgetsName } from '@/core/init-data/enums';
import { getInitDataLiveDealersGameCategoriesSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useAsk } from '@/core/redux/useAsk';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion, type PageWidget } from '@/core/system-layout/types';
import { useOnChange } from '@/core/useOnChange';
import { LobbyBlocks } from '../LobbyBlocks';
import { LiveDealersList } from './LiveDealersList';

/** The live lobby's blocks. */
export function RenderWidgets({ widgetsList }: { widgetsList: PageWidget[] }) {
  const dispatch = useDispatch();
  const lang = useLang() ?? '';
  const version = useSelector(getLayoutVersionSelector);
  useLiveTables();

  const status = useSelector(getLiveDealersGamesForMainStatusSelector);
  const rows = useSelector(useMemo(getLiveDealersGamesForMainBySelector, []));
  const loadGames = () => dispatch(getGamesForMain(EGameSections.LIVEDEALERS));
  useAsk(status, loadGames);

  const reader = useSelector(getReader);
  const loadPromo = () => dispatch(getLiveDealersAllPromo());
  // They go with whom they were for.
  useOnChange(loadPromo, reader);
  useTournamentsSubscribe(useSelector(useMemo(() => getTournamentsIdsFromLiveDealersAllPromoSelector(lang), [lang])));

  return (
    <LobbyBlocks
      widgetsList={widgetsList}
      categories={useSelector(getInitDataLiveDealersGameCategoriesSelector)}
      rows={rows}
      status={status}
      loadGames={loadGames}
      promo={useSelector(useMemo(() => getLiveDealersAllPromoSelector(lang), [lang]))}
      promoStatus={useSelector(getAllPromoStatus).liveDealers}
      loadPromo={loadPromo}
      own={{ [EWidgetsName.LIVEDEALERS_PROMO]: version !== ELayoutVersion.B2B2 && <LiveDealersList /> }}
    />
  );
}
