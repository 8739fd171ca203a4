import { twoDigits } from '@/core/date/twoDigits';

/** The instant of a UTC text such as "2024-03-05 13:05:00"; NaN for any other text. */
export const convertToLocalTimeInMs = (text?: string | null) => Date.parse(`${text?.replace(' ', 'T')}Z`);

interface DateParts {
  year?: number;
  month?: number;
  day?: number;
}

/** The local day, such as 2024-03-05; months run from 1. */
export const getFormattedDate = (date: Date, { year, month, day }: DateParts = {}) =>
  [year ?? date.getFullYear(), twoDigits(month ?? date.getMonth() + 1), twoDigits(day ?? date.getDate())].join('-');

export const getFormattedTime = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
