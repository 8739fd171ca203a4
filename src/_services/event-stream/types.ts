import type { ByLang, ThumbImage } from '@/core/media/types';

interface EventFields {
  _type?: string;
  achievement_category?: 'game' | 'status' | 'general';
  achievement_type?: string;
  name?: ByLang<string>;
  image_urls?: ByLang<string>;
  /** In hundredths of `currency`. */
  amount?: number;
  currency?: string;
}

interface EventGameFields {
  operator: string;
  name?: string;
  demo?: boolean;
  is_iframe_allowed?: boolean;
}

/** An event as the server sends it. */
export interface NotificationStripEvent extends EventFields {
  nick?: string;
  game?: EventGameFields & { gid: string; seo_slug?: string; game_vertical_image?: string };
}

/** One event of the strip, with every field that the server sent. */
export interface NotificationStripItem extends EventFields {
  customId: string;
  nick: string;
  game: (EventGameFields & { gid: string; real_url: string; game_vertical_image: ThumbImage }) | null;
}

export interface EventStreamState {
  /** The newest first. */
  items: NotificationStripItem[];
}

export const eventStreamState: EventStreamState = { items: [] };
