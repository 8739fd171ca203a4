import { parseImage, parseImageByLang } from '@/core/media/mediaParseHelpers';
import type { ByLang } from '@/core/media/types';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { PromotionsWidget } from './types';

/** A widget as the server sends it. */
export interface ServerPromotionsWidget
  extends Omit<PromotionsWidget, 'customId' | 'isExternal' | 'widget_image' | 'widget_images'> {
  order?: number;
  is_extended: PromotionsWidget['isExternal'];
  widget_image?: string;
  widget_images?: ByLang<string>;
}

export function parsePromotionsWidget(
  widget: ServerPromotionsWidget,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
): PromotionsWidget {
  const size = layoutVersion === ELayoutVersion.B2B2 ? '300x300' : '540x176';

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
