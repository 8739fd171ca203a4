import { useDispatch } from 'react-redux';
import type { NotificationStripItem } from '@/_services/event-stream/types';
import { playGame } from '@/_services/games/play';
import { useUser } from '@/_services/user/hooks';
import { usePickByLang } from '@/core/language/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useRouteParams } from '@/core/routing/params';

/** Returns the fields and the press handler that all rows of the event stream share. */
export function useEventStreamData({ nick, name, image_urls, game }: NotificationStripItem) {
  const dispatch = useDispatch();
  const pick = usePickByLang();
  const user = useUser();
  const { gid: openGid } = useRouteParams();

  return {
    imageSrc: pick(image_urls),
    statusName: unescapeHtml(pick(name)),
    /** Whether the event is the player's own. Checks `nick` first, since both nicks may be undefined. */
    isYou: Boolean(user && nick && user.t_nick === nick),
    playGame: () => {
      if (!game || game.gid === openGid) return;
      const { gid, operator, demo, is_iframe_allowed } = game;
      dispatch(playGame({ gid, operator, demo, is_iframe_allowed }));
    },
  };
}
