import { parseImage, parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerSportQuest } from './pageRecords';
import type { ServerPromotionsWidget } from './records';
import type { PromotionsWidget, SportQuest } from './types';

/** Returns the picture size for the layout. The compact one has square pictures. */
const sizeOf = (layoutVersion: ELayoutVersion, size: string) =>
  layoutVersion === ELayoutVersion.B2B2 ? '300x300' : size;

export function parsePromotionsWidget(
  widget: ServerPromotionsWidget,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): PromotionsWidget {
  const size = sizeOf(layoutVersion, '540x176');

  return {
    _id: widget._id,
    customId: `${widget._id}:${widget.order}`,
    counter: widget.counter,
    url: widget.url,
    isExternal: widget.is_extended,
    text: widget.text,
    title: widget.title,
    promo_type: widget.promo_type,
    widget_image: parseImage(widget.widget_image, size, mediaUrl),
    widget_images: widget.widget_images && parseImageByLang(widget.widget_images, size, mediaUrl),
    background: widget.background,
    enabled: widget.enabled,
    label: widget.label,
    refers_to: widget.refers_to,
  };
}

export const parsePromotionsWidgets = (
  widgets: ServerPromotionsWidget[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => widgets.map((widget) => parsePromotionsWidget(widget, mediaUrl, layoutVersion));

export function parsePromotionsSportQuest(
  quest: ServerSportQuest,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): SportQuest {
  return {
    id: quest.id,
    description: parseTextByLang(quest.description),
    title: quest.title,
    promo_type: quest.promo_type,
    imageSrc: parseImageByLang(quest.image_id, sizeOf(layoutVersion, '672x220'), mediaUrl),
    background: quest.background,
    reward: quest.reward,
    min_bet: quest.min_bet,
    min_coefficient: quest.min_coefficient,
    counter: quest.counter,
    progress: quest.progress,
  };
}

export const parsePromotionsSportQuests = (
  quests: ServerSportQuest[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => quests.map((quest) => parsePromotionsSportQuest(quest, mediaUrl, layoutVersion));
