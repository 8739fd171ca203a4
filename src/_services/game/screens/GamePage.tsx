import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  getGameSEODataAction,
  resetGameSeoDataRequestStatusAction,
  setGameSeoDataRequestStatusAction,
} from '@/_services/game/seo/actions';
import { GameSeoPage } from '@/_services/game/seo/screens/GameSeoPage';
import { getSEOGameDataRequestStatusSelector, getSEOGameDataSelectorById } from '@/_services/game/seo/selectors';
import { removeGameData } from '@/_services/games/play';
import { useUserIsLogged } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useQuery } from '@/core/routing/hooks';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';
import { RedirectNotLoggedUser } from '@/core/routing/RedirectNotLoggedUser';
import { useLocation } from '@/core/routing/Router';
import { Preloader } from '@/ui/feedback';
import { getGameDataByGameSlug } from '../actions';
import { getGameDataByGameSlugSelector } from '../selectors';

/** A game's public address: tells visitors about the game where there is something to tell, and else leads into it. */
export function GamePage() {
  const { gid = '' } = useRouteParams();
  return <GameEntrance key={gid} gid={gid} />;
}

function GameEntrance({ gid }: { gid: string }) {
  const { height } = useWindowDimensions();
  const isLogged = useUserIsLogged();
  const hasRecord = Boolean(useSelector(getSEOGameDataSelectorById(gid)));
  const isSettled = useSeoRequest(gid, hasRecord);
  const mustSignIn = useSignInDemand(gid) && !isLogged && isSettled && !hasRecord;
  const plays = isLogged || (isSettled && !hasRecord && !mustSignIn);

  const slug = encodeURIComponent(gid);

  if (mustSignIn) return <RedirectNotLoggedUser />;
  if (isSettled && hasRecord && !isLogged) return <GameSeoPage />;
  return (
    <>
      {plays && <Redirect to={`/game-iframe/${slug}?gId0=${slug}`} />}
      <Preloader style={{ minHeight: height }} />
    </>
  );
}

/** Whether it is known if the game has a page of its own. A request that fails is a no. */
function useSeoRequest(gid: string, hasRecord: boolean) {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const status = useSelector(getSEOGameDataRequestStatusSelector);
  const isStarted = Boolean(useSelector(getGameDataByGameSlugSelector(gid)));
  // Until then the status is that of another game.
  const [isAsked, setAsked] = useState(false);

  const ask = useEffectEvent(() => {
    if (hasRecord) dispatch(setGameSeoDataRequestStatusAction(ERequestStatus.FULFILLED));
    else dispatch(getGameSEODataAction(gid));
    if (gid && !isStarted) dispatch(getGameDataByGameSlug(gid, true));
    setAsked(true);
  });
  useEffect(() => {
    if (isLogged) return;
    ask();
    return () => {
      dispatch(resetGameSeoDataRequestStatusAction());
      dispatch(removeGameData());
    };
  }, [isLogged, dispatch]);

  return isAsked && (status === ERequestStatus.FULFILLED || status === ERequestStatus.REJECTED);
}

/** The server has answered without an address, to somebody who didn't come to try the game. */
function useSignInDemand(gid: string) {
  const data = useSelector(getGameDataByGameSlugSelector(gid));
  const state = useLocation().state as { isDemo?: boolean } | null;
  const hasGames = useQuery().has('gId0');
  return Boolean(data && !data.gameUrl && !state?.isDemo && !hasGames);
}
