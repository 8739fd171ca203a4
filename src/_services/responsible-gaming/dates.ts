import { twoDigits } from '@/core/date/twoDigits';

/** Converts a UTC date such as "2024-03-05 13:05:00" to a timestamp in ms. NaN for any other text. */
export const convertToLocalTimeInMs = (text?: string | null) => Date.parse(`${text?.replace(' ', 'T')}Z`);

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
