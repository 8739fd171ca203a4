import dayjs from 'dayjs';
import type { UserRecord } from '@/_services/user/records';

/** Formats the date of birth, always in English: "March, 7 1990". */
export function getUserBirthday({ day, month, year }: Pick<UserRecord, 'day' | 'month' | 'year'>) {
  if (!year) return '';
  const date = new Date(year, (month || 12) - 1, day || 1);
  return dayjs(date).locale('en').format('MMMM, D YYYY');
}
