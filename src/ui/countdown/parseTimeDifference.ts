import { twoDigits } from '@/core/date/twoDigits';

/** Splits seconds into days, hours, minutes and seconds, each with at least two digits. */
export function parseTimeDifference(seconds: number) {
  return {
    days: format(seconds / 86_400),
    hours: format((seconds / 3600) % 24),
    minutes: format((seconds / 60) % 60),
    seconds: format(seconds % 60),
  };
}

function format(part: number) {
  return part < 0 ? '0' : twoDigits(Math.floor(part));
}
