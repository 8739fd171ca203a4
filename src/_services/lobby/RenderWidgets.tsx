/*
 * Collects the casino lobby's data and passes it to the shared block renderer. Games and
 * promotions are two separate requests, each with its own status, so one can fail or load without
 * the other. The promotions also drive two side effects: a refetch at the next round change and a
 * subscription to their tournaments.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCasinoAllPromo } from '@/_services/all-promo/actions';
import {
  getAllPromoStatus,
  getCasinoAllPromoSelector,
  getNextLobbyRoundChange,
  getTournamentsIdsFromCasinoAllPromoSelector,
} from '@/_services/all-promo/selectors';
import { getGamesForMain } from '@/_services/games/actions';
import { getCasinoGamesForMainBySelector, getCasinoGamesForMainStatusSelector } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useRefetchOnRoundChange } from '@/_services/promotions/useRefetchOnRoundChange';
import { useTournamentsSubscribe } from '@/_services/tournaments/hooks';
import { EInitDataServices, EWidgetsName } from '@/core/init-data/enums';
import { getInitDataCasinoGameCategoriesSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useFetch, useFetchOnce } from '@/core/queries/useFetch';
import type { PageWidget } from '@/core/system-layout/records';
import { LobbyBlocks } from './LobbyBlocks';
import { JackpotsWidgets, MyTopWins } from './lazyBlocks';

/** Widgets of the casino lobby. */
export function RenderWidgets({ widgetsList }: { widgetsList: PageWidget[] }) {
  const lang = useLang() ?? '';
  // When the service is off, the widget's entry below is false, which React renders as nothing.
  const hasJackpots = useSelector(getIsServiceEnabledSelector(EInitDataServices.JACKPOTS));

  const status = useSelector(getCasinoGamesForMainStatusSelector);
  // The factory runs once per mounted lobby. A selector created on each render would lose whatever
  // it had memoized and could hand out new objects each time.
  const rows = useSelector(useMemo(getCasinoGamesForMainBySelector, []));
  // Fetched once: the rows hardly change unless the player plays, and a saga refetches them after each game.
  const gamesRequest = useFetchOnce(status, getGamesForMain(EGameSections.CASINO));
  // The status is that of the casino lobby alone, picked from an object with several lobbies'
  // states.
  const promoRequest = useFetch(useSelector(getAllPromoStatus).casino, getCasinoAllPromo());
  const promoRows = useSelector(useMemo(() => getCasinoAllPromoSelector(lang), [lang]));
  // Refetches the promotions when one of them starts or ends.
  useRefetchOnRoundChange({ nextStateCounter: getNextLobbyRoundChange(promoRows) }, getCasinoAllPromo());
  // The ids come from the same promotions as the cards, so the subscription follows the list when
  // it is refetched. The selector is rebuilt when the language changes.
  useTournamentsSubscribe(useSelector(useMemo(() => getTournamentsIdsFromCasinoAllPromoSelector(lang), [lang])));

  // The top wins arrive as two ordinary categories in the games rows. They are joined here into
  // one row under the slug 'my-top-wins', which replaces the usual slider for that category.
  return (
    <LobbyBlocks
      widgetsList={widgetsList}
      categories={useSelector(getInitDataCasinoGameCategoriesSelector)}
      rows={rows}
      gamesRequest={gamesRequest}
      promoRows={promoRows}
      promoRequest={promoRequest}
      ownWidgets={{ [EWidgetsName.JACKPOTS]: hasJackpots && <JackpotsWidgets /> }}
      ownRows={{
        'my-top-wins': (
          <MyTopWins byMultiplier={rows['my-top-wins-multiplier']} byAmount={rows['my-top-wins-win-amount']} />
        ),
      }}
    />
  );
}
