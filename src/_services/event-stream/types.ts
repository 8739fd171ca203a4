import type { ThumbImage } from '@/core/media/types';
import type { NotificationStripEvent } from './records';

/** One event of the strip, with every field that the server sent. */
export interface NotificationStripItem extends Omit<NotificationStripEvent, 'game'> {
  customId: string;
  game:
    | (Omit<NonNullable<NotificationStripEvent['game']>, 'game_vertical_image'> & {
        real_url: string;
        game_vertical_image: ThumbImage;
      })
    | null;
}

export interface EventStreamState {
  /** The newest first. */
  items: NotificationStripItem[];
}

export const eventStreamState: EventStreamState = { items: [] };
