import dayjs from 'dayjs';
import { useState } from 'react';

const DAY = 24 * 60 * 60 * 1000;

const formatDay = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** State of a date range, with dates as the server expects them. A range of one day ends on the next day. */
export function useDatePicker() {
  const [{ start, end }, setRange] = useState<{ start: Date; end?: Date | null }>(() => ({ start: new Date() }));
  const isRange = end && formatDay(end) !== formatDay(start);
  return {
    dateFrom: formatDay(start),
    dateTo: formatDay(isRange ? end : new Date(start.getTime() + DAY)),
    defaultDate: { from: new Date(), to: new Date() },
    setSelectedDateRange: (from: Date, to?: Date | null) => setRange({ start: from, end: to }),
  };
}
