import { parseEach } from '@/core/http/parseEach';
import { parseImage, parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ByLang } from '@/core/media/types';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { PromotionsWidget, SportQuest } from './types';

/** A widget as the server sends it. */
export interface ServerPromotionsWidget
  extends Omit<PromotionsWidget, 'customId' | 'isExternal' | 'widget_image' | 'widget_images'> {
  order?: number;
  is_extended: PromotionsWidget['isExternal'];
  widget_image?: string;
  widget_images?: ByLang<string>;
}

/** The compact layout has square pictures. */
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
) => parseEach(widgets, (widget) => parsePromotionsWidget(widget, mediaUrl, layoutVersion));

/** A sport quest as the server sends it. */
export interface ServerSportQuest extends Omit<SportQuest, 'imageSrc'> {
  image_id?: ByLang<string>;
}

export function parsePromotionsSportQuest(
  quest: ServerSportQuest,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): SportQuest {
  const { current, total } = quest.progress;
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
    progress: { current, total },
  };
}

export const parsePromotionsSportQuests = (
  quests: ServerSportQuest[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => parseEach(quests, (quest) => parsePromotionsSportQuest(quest, mediaUrl, layoutVersion));
