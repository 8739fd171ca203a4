import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataLangSettingsSelector,
  getInitDataRootLanguageSelector,
  getIsServiceEnabledSelector,
} from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { logFailure } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getRedirectNotLoggedUserParams } from '@/core/routing/RedirectNotLoggedUser';
import { useLocation } from '@/core/routing/Router';
import { getGameDataByGameSlug } from '../../actions';
import { getGameDataByGameSlugSelector, getGameDataStatusSelector } from '../../selectors';
import { getGameSEODataAction, setGameSeoDataRequestStatusAction } from '../actions';
import type { GameSeoRecord } from '../records';
import { getSEOGameDataSelectorById } from '../selectors';

interface SignInPlace {
  pathname: string;
  /** Leads who signs in back to the game. */
  state?: { nextPathName: string };
}

/** What there is to say about a game, and where a visitor goes to play it for money. */
export function useLoadGameSeoPage(gid: string) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO));
  const record = useSelector(getSEOGameDataSelectorById(gid));
  const gameData = useSelector(getGameDataByGameSlugSelector(gid));
  const isGamePending = useSelector(getGameDataStatusSelector(gid)) === ERequestStatus.PENDING && !gameData;

  const load = useEffectEvent(() => {
    if (!record) dispatch(getGameSEODataAction(gid));
    if (!gameData) dispatch(getGameDataByGameSlug(gid, true));
  });
  useEffect(() => {
    if (!isEnabled) return;
    load();
    return () => {
      dispatch(setGameSeoDataRequestStatusAction(ERequestStatus.FULFILLED));
    };
  }, [isEnabled, dispatch]);

  // The game stands above what there is to say about it, and would push that down.
  return { ...useSignInPlace(), gameData, seoGameData: record && !isGamePending ? viewOf(record) : null };
}

const viewOf = (record: GameSeoRecord): Partial<GameSeoRecord> =>
  record.content_top_only ? { content_top: record.content_top } : record;

/** Who has played on this phone signs in, others register. */
function useSignInPlace() {
  const lang = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);
  const here = useLocation();
  const [place, setPlace] = useState<{ location?: SignInPlace; isTutorPassed: boolean }>({ isTutorPassed: false });

  const find = useEffectEvent(async () => {
    const { pathname, nextPathName, isTutorPassed } = await getRedirectNotLoggedUserParams(
      lang,
      rootLang,
      langSettings,
      here,
    );
    setPlace({ location: { pathname, state: isTutorPassed ? { nextPathName } : undefined }, isTutorPassed });
  });
  useEffect(() => {
    find().catch(logFailure);
  }, []);
  return place;
}
