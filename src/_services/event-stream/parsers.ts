import { isSportOperator } from '@/_services/games/parsers';
import { parseImage, parseMediaByLang } from '@/core/media/mediaParseHelpers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { NotificationStripEvent } from './records';
import type { NotificationStripItem } from './types';

/** Number of events that the strip shows. */
export const STRIP_SIZE = 6;

/** Counter for `customId`, since the server sends no ids for events. */
let lastId = 0;

export function parseNotificationStrip(
  item: NotificationStripEvent,
  mediaUrl: string,
  sportUrl?: string,
): NotificationStripItem {
  return {
    ...item,
    customId: `event-stream${++lastId}`,
    ...(item.image_urls && { image_urls: parseMediaByLang(item.image_urls, mediaUrl) }),
    nick: unescapeHtml(item.nick),
    game: parseGame(item.game, mediaUrl, sportUrl),
  };
}

function parseGame(game: NotificationStripEvent['game'], mediaUrl: string, sportUrl?: string) {
  // The app identifies games by their slug, if they have one.
  const gid = game?.seo_slug || game?.gid;
  if (!gid) return null;
  return {
    ...game,
    gid,
    real_url: isSportOperator(game.operator) ? sportUrl || '/sports' : `/game/${gid}`,
    game_vertical_image: parseImage(game.game_vertical_image, '384x448', mediaUrl),
  };
}

export const parseNotificationStrips = (list: NotificationStripEvent[], mediaUrl: string, sportUrl?: string) =>
  list.slice(0, STRIP_SIZE).map((item) => parseNotificationStrip(item, mediaUrl, sportUrl));
