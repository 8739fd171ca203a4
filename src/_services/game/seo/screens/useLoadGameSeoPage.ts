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
import { useEffectOn } from '@/core/useEffectOn';
import { getGameDataByGameSlug } from '../../actions';
import { getGameDataByGameSlugSelector, getGameDataStatusSelector } from '../../selectors';
import { getGameSEODataAction, setGameSeoDataRequestStatusAction } from '../actions';
import type { GameSeoRecord } from '../records';
import { getSEOGameDataSelectorById } from '../selectors';

interface SignInLocation {
  pathname: string;
  state?: { nextPathName: string };
}

export function useLoadGameSeoPage(gid: string) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO));
  const record = useSelector(getSEOGameDataSelectorById(gid));
  const gameData = useSelector(getGameDataByGameSlugSelector(gid));
  const isGamePending = useSelector(getGameDataStatusSelector(gid)) === ERequestStatus.PENDING && !gameData;

  const loadPageAndGame = () => {
    if (!isEnabled) return;
    if (!record) dispatch(getGameSEODataAction(gid));
    // The server sends a game's data when it starts the game. `true` starts the demo: visitors can't play for money.
    if (!gameData && !isGamePending) dispatch(getGameDataByGameSlug(gid, true));
    // All games share this status, and the next game mustn't wait for this one's response.
    return () => dispatch(setGameSeoDataRequestStatusAction(ERequestStatus.FULFILLED));
  };
  useEffectOn(loadPageAndGame, isEnabled);

  // The content waits for the game, whose card would otherwise push it down.
  return { ...useSignInLocation(), gameData, seoGameData: record && !isGamePending ? getContent(record) : null };
}

const getContent = (record: GameSeoRecord): Partial<GameSeoRecord> =>
  record.content_top_only ? { content_top: record.content_top } : record;

/** Finds the sign-in page, or the registration if nobody has signed in here before (`isTutorPassed` is false). */
function useSignInLocation() {
  const lang = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);
  const currentLocation = useLocation();
  const [signIn, setSignIn] = useState<{ location?: SignInLocation; isTutorPassed: boolean }>({ isTutorPassed: false });

  const findSignInPage = useEffectEvent(async () => {
    const { pathname, nextPathName, isTutorPassed } = await getRedirectNotLoggedUserParams(
      lang,
      rootLang,
      langSettings,
      currentLocation,
    );
    // The registration passes the path on if the visitor has an account and signs in instead.
    setSignIn({ location: { pathname, state: { nextPathName } }, isTutorPassed });
  });
  useEffect(() => {
    findSignInPage().catch(logFailure);
  }, []);
  return signIn;
}
