import { parseImage, parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerSportQuest } from './pageRecords';
import type { ServerPromotionsWidget } from './records';
import type { PromotionsWidget, SportQuest } from './types';

/** Returns the picture size for the layout. The compact one has square pictures. */
const sizeOf = (layoutVersion: ELayoutVersion, size: string) =>
  layoutVersion === ELayoutVersion.B2B2 ? '300x300' : size;

export function parsePromotionsWidget(
  { order, is_extended, ...widget }: ServerPromotionsWidget,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): PromotionsWidget {
  const size = sizeOf(layoutVersion, '540x176');

  return {
    ...widget,
    customId: `${widget._id}:${order}`,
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
  return {
    ...quest,
    description: parseTextByLang(quest.description),
    imageSrc: parseImageByLang(image_id, sizeOf(layoutVersion, '672x220'), mediaUrl),
  };
}

export const parsePromotionsSportQuests = (
  quests: ServerSportQuest[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => quests.map((quest) => parsePromotionsSportQuest(quest, mediaUrl, layoutVersion));
