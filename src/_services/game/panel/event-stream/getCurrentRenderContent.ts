/*
 * Sorts events into kinds, by `_type` first and then by the achievement fields, where the first
 * match wins.
 */
import type { NotificationStripItem } from '@/_services/event-stream/types';

export enum ERenderContent {
  BIG_WIN,
  GAME_ACHIEVEMENT,
  STATUS_ACHIEVEMENT,
  GENERAL_ACHIEVEMENT,
}

type Kind = Pick<NotificationStripItem, '_type' | 'achievement_category' | 'achievement_type'>;

/** Returns the kind of card for an event, or undefined for an unknown event. */
export function getCurrentRenderContent({ _type, achievement_category, achievement_type }: Kind) {
  if (_type === 'bigwin') return ERenderContent.BIG_WIN;
  if (achievement_category === 'game') return ERenderContent.GAME_ACHIEVEMENT;
  // Comes before the general check, so that a "general" event of type "new_status" becomes a
  // status row.
  if (achievement_category === 'status' || achievement_type === 'new_status') return ERenderContent.STATUS_ACHIEVEMENT;
  if (achievement_category === 'general') return ERenderContent.GENERAL_ACHIEVEMENT;
}
