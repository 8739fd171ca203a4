import dayjs from 'dayjs';
import { useState } from 'react';

const DAY = 24 * 60 * 60 * 1000;

const writeDay = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** A range of days as the server wants it. At first, and when one day is chosen, it ends on the next day. */
export function useDatePicker() {
  const [{ start, end }, setRange] = useState<{ start: Date; end?: Date | null }>(() => ({ start: new Date() }));
  const isRange = end && writeDay(end) !== writeDay(start);
  return {
    dateFrom: writeDay(start),
    dateTo: writeDay(isRange ? end : new Date(start.getTime() + DAY)),
    defaultDate: { from: new Date(), to: new Date() },
    setSelectedDateRange: (from: Date, to?: Date | null) => setRange({ start: from, end: to }),
  };
}
