import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getLiveDealersAllPromo } from '@/_services/all-promo/actions';
import {
  getAllPromoStatus,
  getLiveDealersAllPromoSelector,
  getNextLobbyRoundChange,
  getTournamentsIdsFromLiveDealersAllPromoSelector,
} from '@/_services/all-promo/selectors';
import { getGamesForMain } from '@/_services/games/actions';
import { useLiveTableUpdates } from '@/_services/games/hooks/useLiveTableUpdates';
import {
  getLiveDealersGamesForMainBySelector,
  getLiveDealersGamesForMainStatusSelector,
} from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useRefetchOnRoundChange } from '@/_services/promotions/useRefetchOnRoundChange';
import { useTournamentsSubscribe } from '@/_services/tournaments/hooks';
import { EWidgetsName } from '@/core/init-data/enums';
import { getInitDataLiveDealersGameCategoriesSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useFetch, useFetchOnce } from '@/core/queries/useFetch';
import type { PageWidget } from '@/core/system-layout/records';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { LobbyBlocks } from '../LobbyBlocks';
import { LiveDealersList } from './LiveDealersList';

/** Widgets of the live-dealer lobby. */
export function RenderWidgets({ widgetsList }: { widgetsList: PageWidget[] }) {
  const lang = useLang() ?? '';
  const hasPromotedTables = useSelector(getLayoutVersionSelector) !== ELayoutVersion.B2B2;
  useLiveTableUpdates();

  const status = useSelector(getLiveDealersGamesForMainStatusSelector);
  const rows = useSelector(useMemo(() => getLiveDealersGamesForMainBySelector(), []));
  // Fetched once, since the rows hardly change.
  const gamesRequest = useFetchOnce(status, getGamesForMain(EGameSections.LIVEDEALERS));
  const promoRequest = useFetch(useSelector(getAllPromoStatus).liveDealers, getLiveDealersAllPromo());
  const promoRows = useSelector(useMemo(() => getLiveDealersAllPromoSelector(lang), [lang]));
  useRefetchOnRoundChange({ nextStateCounter: getNextLobbyRoundChange(promoRows) }, getLiveDealersAllPromo());
  useTournamentsSubscribe(useSelector(useMemo(() => getTournamentsIdsFromLiveDealersAllPromoSelector(lang), [lang])));

  return (
    <LobbyBlocks
      widgetsList={widgetsList}
      categories={useSelector(getInitDataLiveDealersGameCategoriesSelector)}
      rows={rows}
      gamesRequest={gamesRequest}
      promoRows={promoRows}
      promoRequest={promoRequest}
      ownWidgets={{ [EWidgetsName.LIVEDEALERS_PROMO]: hasPromotedTables && <LiveDealersList /> }}
    />
  );
}
