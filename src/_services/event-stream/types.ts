/*
 * Types the strip's state and its parsed events.
 */
import type { ThumbImage } from '@/core/media/types';
import type { NotificationStripEvent } from './records';

/** Event as the strip shows it. */
export interface NotificationStripItem extends Omit<NotificationStripEvent, 'game'> {
  /**
   * Made from a local counter, so parsing the same event twice gives two ids.
   */
  customId: string;
  /**
   * Null if the event names neither a slug nor a `gid`.
   */
  game:
    | (Omit<NonNullable<NotificationStripEvent['game']>, 'game_vertical_image'> & {
        gid: string;
        real_url: string;
        game_vertical_image: ThumbImage;
      })
    | null;
}

export interface EventStreamState {
  /** Newest first. */
  items: NotificationStripItem[];
}

export const eventStreamState: EventStreamState = { items: [] };
