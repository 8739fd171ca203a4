import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { useToday } from '@/core/date/useToday';

const formatDay = (date: Date | Dayjs) => dayjs(date).format('YYYY-MM-DD');

/** State of a date range, with dates as the server expects them: a range of one day ends on the next day. */
export function useDatePicker() {
  const today = useToday();
  const [selected, setSelected] = useState<{ start: Date; end?: Date | null }>();
  const { start, end } = selected ?? { start: today };
  const isRange = end && formatDay(end) !== formatDay(start);
  return {
    dateFrom: formatDay(start),
    dateTo: formatDay(isRange ? end : dayjs(start).add(1, 'day')),
    defaultDate: { from: today, to: today },
    setSelectedDateRange: (from: Date, to?: Date | null) => setSelected({ start: from, end: to }),
  };
}
