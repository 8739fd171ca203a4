/** Durations in ms. */
export const SECOND = 1_000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Offset of the players' time zone from UTC, in minutes. It is the server's own. */
export const minutesAhead = () => -new Date().getTimezoneOffset();

/** Formats a timestamp like the platform, in UTC: "2026-03-14 09:30:00". */
export const utcText = (timestamp: number) => new Date(timestamp).toISOString().slice(0, 19).replace('T', ' ');

/** Whether a time in that format has passed. */
export const isOver = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`) <= Date.now();
