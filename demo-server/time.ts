/** In milliseconds. */
export const SECOND = 1_000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** How far the players' clocks are ahead of UTC, in minutes: they live where the server runs, as their phones do. */
export const minutesAhead = () => -new Date().getTimezoneOffset();

/** A moment as the platform writes it, in UTC: "2026-03-14 09:30:00". */
export const utcText = (moment: number) => new Date(moment).toISOString().slice(0, 19).replace('T', ' ');

export const isOver = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`) <= Date.now();
