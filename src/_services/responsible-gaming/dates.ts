import { parseServerDate } from '@/core/date/serverDate';
import { twoDigits } from '@/core/date/twoDigits';

/** Converts a date of the server to a timestamp in ms. Returns NaN if there is none. */
export const convertToLocalTimeInMs = (text?: string | null) => parseServerDate(text ?? undefined).valueOf();

interface DateParts {
  year?: number;
  month?: number;
  day?: number;
}

/** Formats the local date as 2024-03-05. Months start at 1. */
export const getFormattedDate = (date: Date, { year, month, day }: DateParts = {}) =>
  [year ?? date.getFullYear(), twoDigits(month ?? date.getMonth() + 1), twoDigits(day ?? date.getDate())].join('-');

export const getFormattedTime = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
