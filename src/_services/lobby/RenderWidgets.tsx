import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCasinoAllPromo } from '@/_services/all-promo/actions';
import {
  getAllPromoStatus,
  getCasinoAllPromoSelector,
  getTournamentsIdsFromCasinoAllPromoSelector,
} from '@/_services/all-promo/selectors';
import { getGamesForMain } from '@/_services/games/actions';
import { getCasinoGamesForMainBySelector, getCasinoGamesForMainStatusSelector } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useTournamentsSubscribe } from '@/_services/tournaments/hooks';
import { getReader } from '@/_services/user/selectors';
import { EInitDataServices, EWidgetsName } from '@/core/init-data/enums';
import { getInitDataCasinoGameCategoriesSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useAsk } from '@/core/redux/useAsk';
import type { PageWidget } from '@/core/system-layout/types';
import { useOnChange } from '@/core/useOnChange';
import { JackpotsWidgets, MyTopWins } from './furtherBlocks';
import { LobbyBlocks } from './LobbyBlocks';

/** The casino lobby's blocks. */
export function RenderWidgets({ widgetsList }: { widgetsList: PageWidget[] }) {
  const dispatch = useDispatch();
  const lang = useLang() ?? '';
  const hasJackpots = useSelector(getIsServiceEnabledSelector(EInitDataServices.JACKPOTS));

  const status = useSelector(getCasinoGamesForMainStatusSelector);
  const rows = useSelector(useMemo(getCasinoGamesForMainBySelector, []));
  const loadGames = () => dispatch(getGamesForMain(EGameSections.CASINO));
  useAsk(status, loadGames);

  const reader = useSelector(getReader);
  const loadPromo = () => dispatch(getCasinoAllPromo());
  // They go with whom they were for.
  useOnChange(loadPromo, reader);
  useTournamentsSubscribe(useSelector(useMemo(() => getTournamentsIdsFromCasinoAllPromoSelector(lang), [lang])));

  return (
    <LobbyBlocks
      widgetsList={widgetsList}
      categories={useSelector(getInitDataCasinoGameCategoriesSelector)}
      rows={rows}
      status={status}
      loadGames={loadGames}
      promo={useSelector(useMemo(() => getCasinoAllPromoSelector(lang), [lang]))}
      promoStatus={useSelector(getAllPromoStatus).casino}
      loadPromo={loadPromo}
      own={{ [EWidgetsName.JACKPOTS]: hasJackpots && <JackpotsWidgets /> }}
      ownRows={{
        'my-top-wins': (
          <MyTopWins byMultiplier={rows['my-top-wins-multiplier']} byAmount={rows['my-top-wins-win-amount']} />
        ),
      }}
    />
  );
}
