import type { UserNotification } from '@/_services/user/records';
import { inTimezone } from '@/core/date/serverDate';

/** Formats the start time of the notification's event, as a prefix for its text. */
export function timeRemainBeforeEvent(
  timezone: number,
  { event_unixtime: wait }: Pick<UserNotification, 'event_unixtime'>,
  lastGeo?: { tz_offset?: number } | null,
) {
  if (!wait) return '';
  const offset = timezone || (lastGeo?.tz_offset ?? 0) / 60;
  return `${inTimezone(Date.now() + wait, offset).format('DD-MM-YYYY HH:mm')} `;
}
