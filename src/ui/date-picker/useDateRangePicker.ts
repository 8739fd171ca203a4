import { useState } from 'react';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { formatInputValue, getDayMoment, getUTCDate } from './dates';

/** Length of the year list. */
const YEARS = 100;
const ADULT = 18;

export interface DateRange {
  startDate: Date;
  /** Null for a single day. */
  endDate: Date | null;
}

export interface DateRangePickerOptions {
  startDate?: Date;
  endDate?: Date | null;
  /** If set, the field shows `startDate` from the start instead of staying empty. */
  defaultValue?: string;
  /** Selects a single day, at least 18 years ago. */
  birthdayDateMode?: boolean;
  isOpen: boolean;
  setOpen: (open: boolean) => void;
  locale?: string;
  onChange?: (range: DateRange) => void;
}

/** Timestamps of midnight in UTC, so that days can be compared without time zones. */
interface Days {
  start?: number;
  end?: number;
}

/** State and handlers of the calendar. Pressed days are only applied by "OK" and discarded when the calendar closes. */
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
  const lastDay = getLastDay(birthdayDateMode);
  const last = new Date(lastDay);
  const lastYear = last.getUTCFullYear();
  const firstYear = new Date().getFullYear() - YEARS;

  const [confirmed, setConfirmed] = useState<Days>();
  const selected: Days = confirmed ?? { start: toDay(startDate), end: toDay(endDate) };
  const [pressed, setPressed] = useState<Days>();
  const days = pressed ?? selected;

  const [page, setPage] = useState(() => startPage(selected, lastDay));
  const [yearIsOpen, setYearIsOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setPressed(undefined);
    setYearIsOpen(false);
    setPage(startPage(selected, lastDay));
  }

  const { year, month } = page;
  const showMonth = (nextYear: number, nextMonth: number) => {
    const next = getUTCDate(nextYear, nextMonth);
    setPage(pageOf(Math.min(next.getTime(), lastDay)));
  };
  const dayOf = (day: number) => Date.UTC(year, month, day);

  const press = (day: number) => {
    const { start, end } = pressed ?? {};
    const isSecond = !birthdayDateMode && start !== undefined && end === undefined && start !== day;
    setPressed(isSecond ? { start: Math.min(start, day), end: Math.max(start, day) } : { start: day });
  };

  const confirm = () => {
    const startDate = toMoment(days.start);
    if (startDate) {
      setConfirmed(days);
      onChange?.({ startDate, endDate: toMoment(days.end) ?? null });
    }
    setOpen(false);
  };
  // A birthday can only be confirmed while its month is shown: a player who has just changed the year hasn't selected a day yet.
  const isDayVisible = !yearIsOpen && days.start !== undefined && isSamePage(pageOf(days.start), page);

  return {
    month,
    year,
    getMonthName: (month: number) =>
      new Intl.DateTimeFormat(LocaleManager.getIntlLocale(locale), { month: 'long', timeZone: 'UTC' }).format(
        getUTCDate(2000, month),
      ),
    years: Array.from({ length: lastYear - firstYear + 1 }, (_, index) => lastYear - index),
    yearIsOpen,
    inputValue: formatInputValue(toMoment(selected.start), toMoment(selected.end)),
    hasInteracted: Boolean(confirmed || defaultValue),
    switchContainer: () => setOpen(!isOpen),
    onYearClick: () => setYearIsOpen(!yearIsOpen),
    onYearItemClick: (year: number) => {
      showMonth(year, month);
      setYearIsOpen(false);
    },
    /** Undefined in the first month. `onForwardClick` is undefined in the last one. */
    onBackwardClick: year > firstYear || month > 0 ? () => showMonth(year, month - 1) : undefined,
    onForwardClick: Date.UTC(year, month + 1) <= lastDay ? () => showMonth(year, month + 1) : undefined,
    onDateClick: (day: number) => () => press(dayOf(day)),
    /** Undefined until a birthday is selected. */
    onOkClick: birthdayDateMode && !isDayVisible ? undefined : confirm,
    onCancelClick: () => setOpen(false),
    isDateInRange: (day: number) => isRange(days) && dayOf(day) >= days.start && dayOf(day) <= days.end,
    isDateFirstInRange: (day: number) => isRange(days) && dayOf(day) === days.start,
    isDateLastInRange: (day: number) => isRange(days) && dayOf(day) === days.end,
    isDateActive: (day: number) => dayOf(day) === days.start || dayOf(day) === days.end,
    isDateDisabled: (day: number) => dayOf(day) > lastDay,
  };
}

const isRange = (days: Days): days is Required<Days> =>
  days.start !== undefined && days.end !== undefined && days.start < days.end;

/** The last day that can be selected: today, or 18 years ago for a birthday. */
function getLastDay(isBirthday: boolean) {
  const now = new Date();
  return Date.UTC(now.getFullYear() - (isBirthday ? ADULT : 0), now.getMonth(), now.getDate());
}

/** Midnight in UTC of the local date. */
const toDay = (date?: Date | null) =>
  date && !Number.isNaN(date.getTime()) ? Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) : undefined;

function toMoment(day?: number) {
  if (day === undefined) return undefined;
  const date = new Date(day);
  return getDayMoment(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}

function pageOf(day: number) {
  const date = new Date(day);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() };
}

type Page = ReturnType<typeof pageOf>;
const isSamePage = (one: Page, other: Page) => one.year === other.year && one.month === other.month;

const startPage = ({ start, end }: Days, lastDay: number) => pageOf(Math.min(end ?? start ?? lastDay, lastDay));
