import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { endRealityCheck } from '@/_services/responsible-gaming/actions';
import {
  EResponsibleGamingNotificationNames,
  useResponsibleGamingNotificationClose,
} from '@/_services/responsible-gaming/notifications';
import { setSupportChatButtonStateAction } from '@/_services/support/actions';
import { getIsMobileSelector } from '@/core/init-data/selectors';
import { history } from '@/core/routing/history';
import { useRouteParams } from '@/core/routing/params';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { GameIFrame } from './GameIFrame';

export function IframeGameLayout({ isBlockInteraction }: { isBlockInteraction: boolean }) {
  const { gid = '' } = useRouteParams();
  const location = useLocation();
  const dispatch = useDispatch();
  const closeAlert = useResponsibleGamingNotificationClose(EResponsibleGamingNotificationNames.gameRealityCheckAlert);
  const isMobile = useSelector(getIsMobileSelector);

  // The app's header is hidden while the query has `gId0`. In a layout effect, so that the header doesn't flash.
  // Depends on `location`, because a second navigation to the same game removes the query again.
  useLayoutEffect(() => {
    const { pathname, search, state } = location;
    const query = new URLSearchParams(search);
    if (query.get('gId0')) return;
    query.set('gId0', gid);
    history.replace({ pathname, search: `?${query}` }, state);
  }, [gid, location]);

  useEffectOn(() => dispatch(setSupportChatButtonStateAction('hide')), gid);
  const leave = () => {
    dispatch(setSupportChatButtonStateAction('show'));
    // A reality check stays open until the player answers. Only the one for computers closes with its game.
    if (!isMobile) {
      closeAlert();
      dispatch(endRealityCheck());
    }
  };
  useEffectOn(() => leave, gid);

  // Behind the offline screen, an automatic game would go on betting unseen.
  if (useIsOfflineScreenShown()) return null;
  return <GameIFrame gameSlug={gid} isBlockInteraction={isBlockInteraction} />;
}
