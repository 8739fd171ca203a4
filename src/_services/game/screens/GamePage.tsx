import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { removeGameData } from '@/_services/games/play';
import { useUserIsLogged } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useQuery } from '@/core/routing/hooks';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';
import { RedirectNotLoggedUser } from '@/core/routing/RedirectNotLoggedUser';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { Preloader } from '@/ui/feedback';
import { getGameDataByGameSlug } from '../actions';
import { getGameDataByGameSlugSelector } from '../selectors';
import {
  getGameSEODataAction,
  resetGameSeoDataRequestStatusAction,
  setGameSeoDataRequestStatusAction,
} from '../seo/actions';
import { GameSeoPage } from '../seo/screens/GameSeoPage';
import { getSEOGameDataRequestStatusSelector, getSEOGameDataSelectorById } from '../seo/selectors';

/** Opens the game, but shows visitors its info page if it has one. */
export function GamePage() {
  const { gid = '' } = useRouteParams();
  return <GameEntrance key={gid} gid={gid} />;
}

function GameEntrance({ gid }: { gid: string }) {
  const { height } = useWindowDimensions();
  const isLogged = useUserIsLogged();
  const hasInfoPage = Boolean(useSelector(getSEOGameDataSelectorById(gid)));
  const isInfoPageChecked = useInfoPageAndDemo(gid, hasInfoPage);
  const isSignInRequired = useIsSignInRequired(gid);

  if (!isLogged && isInfoPageChecked && hasInfoPage) return <GameSeoPage />;
  if (!isLogged && isInfoPageChecked && isSignInRequired) return <RedirectNotLoggedUser />;

  const opensGame = isLogged || isInfoPageChecked;
  const slug = encodeURIComponent(gid);
  return (
    <>
      {opensGame && <Redirect to={`/game-iframe/${slug}?gId0=${slug}`} />}
      <Preloader style={{ minHeight: height }} />
    </>
  );
}

/** Loads the info page for a visitor, and starts the demo. Returns whether the page's request has finished. */
function useInfoPageAndDemo(gid: string, hasInfoPage: boolean) {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const status = useSelector(getSEOGameDataRequestStatusSelector);
  // Before the request the status may belong to another game.
  const [isRequested, setRequested] = useState(false);

  const leave = () => {
    dispatch(resetGameSeoDataRequestStatusAction());
    // The play screen starts its own demo, since this one may have expired.
    dispatch(removeGameData());
  };
  const loadPageAndGame = () => {
    if (isLogged) return;
    if (hasInfoPage) dispatch(setGameSeoDataRequestStatusAction(ERequestStatus.FULFILLED));
    else dispatch(getGameSEODataAction(gid));
    // `true` starts the demo.
    if (gid) dispatch(getGameDataByGameSlug(gid, true));
    setRequested(true);
    return leave;
  };
  useEffectOn(loadPageAndGame, isLogged);

  return isRequested && (status === ERequestStatus.FULFILLED || status === ERequestStatus.REJECTED);
}

/** Without a demo, visitors must sign in. If they chose the demo, the play screen requests it again. */
function useIsSignInRequired(gid: string) {
  const data = useSelector(getGameDataByGameSlugSelector(gid));
  const state = useLocation().state as { isDemo?: boolean } | null;
  const hasPlayScreenQuery = useQuery().has('gId0');
  return Boolean(data && !data.gameUrl && !state?.isDemo && !hasPlayScreenQuery);
}
