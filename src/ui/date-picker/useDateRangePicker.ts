/*
 * Holds the state of a date field and its calendar, and returns the values and handlers to draw
 * them with. The props or the last confirmed choice give `fieldDays`, presses collect in
 * `pressedDays`, and confirming stores the days and reports them through `onChange`. In between,
 * days are UTC midnights: `toDay` makes them from the local date of a Date, and `toDate` turns
 * them back. Whether the calendar is open belongs to the caller, and a change of `isOpen` drops
 * the presses and resets the shown month.
 */
import { useState } from 'react';
import { useToday } from '@/core/date/useToday';
import { LocaleManager } from '@/core/language/LocaleManager';
import { formatInputValue, getDayMoment, getUTCDate } from './dates';

const MAX_YEARS_BACK = 100;
const ADULT_AGE = 18;

export interface DateRange {
  startDate: Date;
  /** Null for a single day. */
  endDate: Date | null;
}

export interface DateRangePickerOptions {
  startDate?: Date;
  endDate?: Date | null;
  /** Only its presence matters: the field then shows `startDate` and `endDate` at first. */
  defaultValue?: string;
  /** Selects a single day, at least 18 years ago. */
  birthdayDateMode?: boolean;
  isOpen: boolean;
  setOpen: (open: boolean) => void;
  locale?: string;
  onChange?: (range: DateRange) => void;
}

/** Midnight of a day in UTC, so that days can be compared in any time zone. */
type DayTimestamp = number;

interface Days {
  start?: DayTimestamp;
  end?: DayTimestamp;
}

export function useDateRangePicker({
  startDate,
  endDate,
  defaultValue,
  birthdayDateMode = false,
  isOpen,
  setOpen,
  locale = 'en',
  onChange,
}: DateRangePickerOptions) {
  const today = useToday();
  const lastDay = getLastDay(today, birthdayDateMode);
  const lastYear = new Date(lastDay).getUTCFullYear();
  // Counts back from today even for birthdays: with today in 2024, that mode offers the years 2006
  // down to 1924.
  const firstYear = today.getFullYear() - MAX_YEARS_BACK;

  const [confirmedDays, setConfirmedDays] = useState<Days>();
  // After the first confirmation, the field no longer follows the `startDate` and `endDate` props.
  const fieldDays: Days = confirmedDays ?? { start: toDay(startDate), end: toDay(endDate) };
  const [pressedDays, setPressedDays] = useState<Days>();
  const days = pressedDays ?? fieldDays;

  const [shownMonth, setShownMonth] = useState(() => getInitialMonth(fieldDays, lastDay));
  const [yearIsOpen, setYearIsOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Setting state while rendering makes React render again before the old selection can be seen.
  // `wasOpen` must be updated too, or this would repeat without end.
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setPressedDays(undefined);
    setYearIsOpen(false);
    setShownMonth(getInitialMonth(fieldDays, lastDay));
  }

  const { year, month } = shownMonth;
  // `Date.UTC` carries a month outside 0 to 11 over, so month -1 of 2024 is December 2023. A month
  // after the last day becomes the last day's month, such as when the last year is picked while a
  // later month is shown.
  const showMonth = (nextYear: number, nextMonth: number) =>
    setShownMonth(getMonth(Math.min(Date.UTC(nextYear, nextMonth), lastDay)));
  const toTimestamp = (day: number): DayTimestamp => Date.UTC(year, month, day);

  // Looks at `pressedDays` and not at the field, so the first press after opening starts a new
  // selection. Pressing 10 and then 5 gives 5 to 10. A third press, or a second one on the same
  // day, starts again with that day alone.
  const selectDay = (day: DayTimestamp) => {
    const { start, end } = pressedDays ?? {};
    const completesRange = !birthdayDateMode && start !== undefined && end === undefined && start !== day;
    setPressedDays(completesRange ? { start: Math.min(start, day), end: Math.max(start, day) } : { start: day });
  };

  // Without a press, `days` are those of the field, which are then confirmed and reported again.
  // Without any day, this only closes the calendar.
  const confirmSelection = () => {
    const startDate = toDate(days.start);
    if (startDate) {
      setConfirmedDays(days);
      onChange?.({ startDate, endDate: toDate(days.end) ?? null });
    }
    setOpen(false);
  };
  const isDayVisible = !yearIsOpen && days.start !== undefined && isSameMonth(getMonth(days.start), shownMonth);

  return {
    month,
    year,
    getMonthName: (month: number) =>
      new Intl.DateTimeFormat(LocaleManager.getIntlLocale(locale), { month: 'long', timeZone: 'UTC' }).format(
        getUTCDate(2000, month),
      ),
    years: Array.from({ length: lastYear - firstYear + 1 }, (_, index) => lastYear - index),
    yearIsOpen,
    inputValue: formatInputValue(toDate(fieldDays.start), toDate(fieldDays.end)),
    hasInteracted: Boolean(confirmedDays || defaultValue),
    /** Opens or closes the calendar. */
    switchContainer: () => setOpen(!isOpen),
    onYearClick: () => setYearIsOpen(!yearIsOpen),
    onYearItemClick: (year: number) => {
      showMonth(year, month);
      setYearIsOpen(false);
    },
    onBackwardClick: year > firstYear || month > 0 ? () => showMonth(year, month - 1) : undefined,
    onForwardClick: Date.UTC(year, month + 1) <= lastDay ? () => showMonth(year, month + 1) : undefined,
    onDateClick: (day: number) => () => selectDay(toTimestamp(day)),
    // Players who choose another year but no day would otherwise confirm a birthday in the old year.
    onOkClick: birthdayDateMode && !isDayVisible ? undefined : confirmSelection,
    onCancelClick: () => setOpen(false),
    isDateInRange: (day: number) => isRange(days) && toTimestamp(day) >= days.start && toTimestamp(day) <= days.end,
    isDateFirstInRange: (day: number) => isRange(days) && toTimestamp(day) === days.start,
    isDateLastInRange: (day: number) => isRange(days) && toTimestamp(day) === days.end,
    isDateActive: (day: number) => toTimestamp(day) === days.start || toTimestamp(day) === days.end,
    isDateDisabled: (day: number) => toTimestamp(day) > lastDay,
  };
}

/**
 * A single day is no range, so it gets the active circle but no band. As a type guard, this also
 * lets the callers compare `start` and `end` without checking for undefined.
 */
const isRange = (days: Days): days is Required<Days> =>
  days.start !== undefined && days.end !== undefined && days.start < days.end;

/**
 * On 29 February 2024, the birthday mode goes back to 2006, where day 29 would carry over to 1
 * March. Day 0 of March is 28 February, and the smaller value wins.
 */
function getLastDay(today: Date, isBirthday: boolean): DayTimestamp {
  const year = today.getFullYear() - (isBirthday ? ADULT_AGE : 0);
  // On 29 February, the other year may have no such day.
  return Math.min(Date.UTC(year, today.getMonth(), today.getDate()), Date.UTC(year, today.getMonth() + 1, 0));
}

/**
 * Null, undefined and invalid dates all count as no day.
 */
const toDay = (date?: Date | null): DayTimestamp | undefined =>
  date && !Number.isNaN(date.getTime()) ? Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) : undefined;

function toDate(day?: DayTimestamp) {
  if (day === undefined) return undefined;
  const date = new Date(day);
  return getDayMoment(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}

function getMonth(day: DayTimestamp) {
  const date = new Date(day);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() };
}

type Month = ReturnType<typeof getMonth>;
const isSameMonth = (a: Month, b: Month) => a.year === b.year && a.month === b.month;

/**
 * Prefers the end of a range, but stays within the last day: in birthday mode, a field with
 * today's date opens 18 years back.
 */
const getInitialMonth = ({ start, end }: Days, lastDay: DayTimestamp) =>
  getMonth(Math.min(end ?? start ?? lastDay, lastDay));
