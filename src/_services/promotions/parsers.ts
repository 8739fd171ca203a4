/*
 * Turns promotions as the server describes them into the shape that the app keeps, mainly by
 * replacing image ids with sources built from the media URL and a size. The layout version decides
 * that size, so callers pass it along with the media URL. The list versions apply the single ones
 * to each element and keep the order.
 */
import { parseImage, parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerPromotionsWidget, ServerSportQuest } from './records';
import type { PromotionsWidget, SportQuest } from './types';

/** Returns the size of the pictures to load. The compact layout (B2B2) has square ones. */
const getImageSize = (layoutVersion: ELayoutVersion, defaultSize: string) =>
  layoutVersion === ELayoutVersion.B2B2 ? '300x300' : defaultSize;

export function parsePromotionsWidget(
  { order, is_extended, ...widget }: ServerPromotionsWidget,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): PromotionsWidget {
  const size = getImageSize(layoutVersion, '540x176');

  // `order` is left out of the result and survives only in `customId`: id "a" with order 2 gives
  // "a:2". `widget_images` stays undefined if the server sent none.
  return {
    ...widget,
    customId: `${widget._id}:${order}`,
    // The server's name for a link that leads out of the app.
    isExternal: is_extended,
    widget_image: parseImage(widget.widget_image, size, mediaUrl),
    widget_images: widget.widget_images && parseImageByLang(widget.widget_images, size, mediaUrl),
  };
}

export const parsePromotionsWidgets = (
  widgets: ServerPromotionsWidget[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => widgets.map((widget) => parsePromotionsWidget(widget, mediaUrl, layoutVersion));

export function parsePromotionsSportQuest(
  { image_id, ...quest }: ServerSportQuest,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): SportQuest {
  // `image_id` is replaced by `imageSrc`, while the other fields pass through as they came.
  return {
    ...quest,
    description: parseTextByLang(quest.description),
    imageSrc: parseImageByLang(image_id, getImageSize(layoutVersion, '672x220'), mediaUrl),
  };
}

export const parsePromotionsSportQuests = (
  quests: ServerSportQuest[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => quests.map((quest) => parsePromotionsSportQuest(quest, mediaUrl, layoutVersion));
