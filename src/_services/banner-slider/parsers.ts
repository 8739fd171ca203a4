import { parseImageByLang, parseMediaByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerSlide } from './records';

/** Parses the slides. Drops slides that belong to no carousel. */
export function parseBannerSliderItems(slides: ServerSlide[], mediaUrl: string, layoutVersion: ELayoutVersion) {
  const size = layoutVersion === ELayoutVersion.B2B2 ? '400x400' : '1228x400';

  return slides
    .filter(({ refers_to }) => refers_to)
    .map((slide) => ({
      _id: slide._id,
      refers_to: slide.refers_to,
      background: slide.background,
      title: parseTextByLang(slide.text),
      subtitle: parseTextByLang(slide.text_2),
      caption: parseTextByLang(slide.text_3),
      image2x: parseImageByLang(slide.image_uploaded, size, mediaUrl),
      btnText: parseTextByLang(slide.button_text),
      btnUrl: unescapeHtml(slide.url) || '/',
      // The server's name for a link that leads out of the app.
      isExternal: slide.is_extended,
      enabled: slide.enabled,
      video: {
        mov: parseMediaByLang(slide.video_mov, mediaUrl),
        webm: parseMediaByLang(slide.video_webm, mediaUrl),
      },
      isVideoPriority: slide.video_priority,
      duration: slide.duration,
    }));
}
