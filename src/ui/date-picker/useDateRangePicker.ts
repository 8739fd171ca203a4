import { useState } from 'react';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { formatInputValue, getDayMoment, getUTCDate } from './dates';

/** How far back the year list runs. */
const YEARS = 100;
const ADULT = 18;

export interface DateRange {
  startDate: Date;
  /** Null when a single day is chosen. */
  endDate: Date | null;
}

export interface DateRangePickerOptions {
  startDate?: Date;
  endDate?: Date | null;
  /** The text of a date that was chosen before: the field shows `startDate` at once. */
  defaultValue?: string;
  /** Picks one day, of which an adult may have been born. */
  birthdayDateMode?: boolean;
  isOpen: boolean;
  setOpen: (open: boolean) => void;
  locale?: string;
  onChange?: (range: DateRange) => void;
}

/** Days as the midnights of UTC that begin them: plain numbers to compare, without a time zone. */
interface Days {
  start?: number;
  end?: number;
}

/** What a calendar shows and does: presses choose days, "OK" hands them out, and anything else drops them. */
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

  const [chosen, setChosen] = useState<Days>();
  const given: Days = chosen ?? { start: toDay(startDate), end: toDay(endDate) };
  const [pressed, setPressed] = useState<Days>();
  const days = pressed ?? given;

  const [page, setPage] = useState(() => startPage(given, lastDay));
  const [yearIsOpen, setYearIsOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setPressed(undefined);
    setYearIsOpen(false);
    setPage(startPage(given, lastDay));
  }

  const { year, month } = page;
  const turnTo = (nextYear: number, nextMonth: number) => {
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
      setChosen(days);
      onChange?.({ startDate, endDate: toMoment(days.end) ?? null });
    }
    setOpen(false);
  };
  // Who has turned to the year of their birth means no day of another year.
  const isDayInSight = !yearIsOpen && days.start !== undefined && isSamePage(pageOf(days.start), page);

  return {
    month,
    year,
    getMonthName: (month: number) =>
      new Intl.DateTimeFormat(LocaleManager.getIntlLocale(locale), { month: 'long', timeZone: 'UTC' }).format(
        getUTCDate(2000, month),
      ),
    years: Array.from({ length: lastYear - firstYear + 1 }, (_, index) => lastYear - index),
    yearIsOpen,
    inputValue: formatInputValue(toMoment(given.start), toMoment(given.end)),
    hasInteracted: Boolean(chosen || defaultValue),
    switchContainer: () => setOpen(!isOpen),
    onYearClick: () => setYearIsOpen(!yearIsOpen),
    onYearItemClick: (year: number) => {
      turnTo(year, month);
      setYearIsOpen(false);
    },
    /** Undefined on the first page, as `onForwardClick` on the last. */
    onBackwardClick: year > firstYear || month > 0 ? () => turnTo(year, month - 1) : undefined,
    onForwardClick: Date.UTC(year, month + 1) <= lastDay ? () => turnTo(year, month + 1) : undefined,
    onDateClick: (day: number) => () => press(dayOf(day)),
    /** Undefined while a birthday has yet to be marked. */
    onOkClick: birthdayDateMode && !isDayInSight ? undefined : confirm,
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

/** Today, or the birthday of those who are adults since today. */
function getLastDay(isBirthday: boolean) {
  const now = new Date();
  return Date.UTC(now.getFullYear() - (isBirthday ? ADULT : 0), now.getMonth(), now.getDate());
}

/** The day of a moment in local time. */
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
