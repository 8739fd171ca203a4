import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { UserNotification } from '@/_services/user/types';

dayjs.extend(utc);

/** A moment, or a date of the server, at an offset from UTC: up to 16 are hours, more are minutes. */
export const inTimezone = (moment: string | number, offset: number) => dayjs.utc(moment).utcOffset(offset);

/** When the announced event begins, for the beginning of the text. */
export function timeRemainBeforeEvent(
  timezone: number,
  { event_unixtime: wait }: Pick<UserNotification, 'event_unixtime'>,
  lastGeo?: { tz_offset?: number } | null,
) {
  if (!wait) return '';
  const offset = timezone || (lastGeo?.tz_offset ?? 0) / 60;
  return `${inTimezone(Date.now() + Number(wait), offset).format('DD-MM-YYYY HH:mm')} `;
}
