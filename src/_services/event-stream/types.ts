import type { ByLang, ThumbImage } from '@/core/media/types';

/** One event of the strip, with every field that the server sent. */
export interface NotificationStripItem {
  customId: string;
  nick: string;
  _type?: string;
  achievement_category?: 'game' | 'status' | 'general';
  achievement_type?: string;
  name?: ByLang<string>;
  image_urls?: ByLang<string>;
  /** In hundredths of `currency`. */
  amount?: number;
  currency?: string;
  game: {
    gid: string;
    real_url: string;
    game_vertical_image: ThumbImage;
    operator: string;
    name?: string;
    demo?: boolean;
    is_iframe_allowed?: boolean;
  } | null;
}

export interface EventStreamState {
  items: NotificationStripItem[];
}

export const eventStreamState: EventStreamState = { items: [] };

/** The server's record, read by the strip's parser. */
export type NotificationStripEvent = Record<string, unknown>;
