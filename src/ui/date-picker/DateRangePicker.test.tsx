/*
 * Operates the date picker as a user would, by labels and button names, and checks the field's
 * text and the dates passed to `onChange`. The clock is set in each case, since the selectable
 * days and the first month shown depend on today. The last test runs the underlying hook alone, to
 * follow it past midnight.
 */
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { TableCell } from '@/ui/table';
import { DateRangePicker, type DateRangePickerProps } from './DateRangePicker';
import { formatDate } from './dates';
import { useDatePicker } from './useDatePicker';

// 14 May 2025, 10:00, as months count from 0. `setTimeout` and `setImmediate` stay real, so code
// that waits for them goes on without the clock being advanced.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 14, 10), doNotFake: ['setTimeout', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const onChange = jest.fn();

/**
 * Holds the open state that the picker expects from its parent. `isOpen` and `setOpen` come after
 * the spread, so a test can't replace them.
 */
function Picker(props: Partial<DateRangePickerProps>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <DateRangePicker
      placeholder="Enter date"
      okText="OK"
      cancelText="Cancel"
      onChange={onChange}
      {...props}
      isOpen={isOpen}
      setOpen={setOpen}
    />
  );
}

/**
 * Matches only the start of the label, because the confirmed dates follow the placeholder.
 */
const open = () => fireEvent.press(screen.getByLabelText(/^Enter date/));
const day = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(day(name));
const confirm = () => fireEvent.press(screen.getByText('OK'));
/**
 * The input is hidden from screen readers, so the query has to include hidden elements.
 */
const shown = () => screen.getByPlaceholderText('Enter date', { includeHiddenElements: true }).props.value;
/**
 * Fails if `onChange` hasn't been called yet. A single day has no end date, which reads as ''.
 */
const chosen = () => {
  const { startDate, endDate } = onChange.mock.lastCall[0];
  return [formatDate(startDate), formatDate(endDate)];
};

it('picks a range in either direction, and shows it after "OK"', () => {
  // An unknown locale.
  renderWithProviders(<Picker locale="en-int" />);
  open();
  press('May 12, 2025');
  press('May 3, 2025');
  // Selected days reach the field only when they are confirmed.
  expect(shown()).toBe('');
  confirm();
  expect(chosen()).toEqual(['03.05.2025', '12.05.2025']);
  expect(shown()).toBe('03.05.2025 - 12.05.2025');

  // After a cancel, the next press starts a new range.
  open();
  press('May 5, 2025');
  fireEvent.press(screen.getByText('Cancel'));
  open();
  press('May 7, 2025');
  confirm();
  expect(chosen()).toEqual(['07.05.2025', '']);
});

it('disables future days', () => {
  renderWithProviders(<Picker />);
  open();
  expect(day('May 14, 2025')).toBeEnabled();
  expect(day('May 15, 2025')).toBeDisabled();
  // The following month has only future days, so there is nothing to go forward to.
  expect(day('Next')).toBeDisabled();
});

it('accepts one day as a birthday, of at least 18 years ago', () => {
  renderWithProviders(<Picker birthdayDateMode />);
  open();
  // Someone born on this day turns 18 only tomorrow.
  expect(day('May 15, 2007')).toBeDisabled();
  fireEvent.press(screen.getByText('May 2007'));
  // The years run from 2025 - 18 = 2007 back to at least 2025 - 100 = 1925.
  expect(screen.queryByText('2008')).toBeNull();
  expect(screen.getByText('1925')).toBeTruthy();
  fireEvent.press(screen.getByText('1990'));
  // The day selected at the start is in 2007.
  onChange.mockClear();
  confirm();
  expect(onChange).not.toHaveBeenCalled();
  // The second press replaces the first day instead of completing a range.
  press('May 5, 1990');
  press('May 6, 1990');
  confirm();
  expect(chosen()).toEqual(['06.05.1990', '']);
});

it('accepts no birthday of the next day on 29 February', () => {
  // 18 years earlier there is no 29 February. A plain `Date` would roll over to 1 March 2010 and
  // so open the month of March.
  jest.setSystemTime(new Date('February 29, 2028 12:00'));
  renderWithProviders(<Picker birthdayDateMode />);
  open();
  fireEvent.press(screen.getByText('February 2010'));
  fireEvent.press(screen.getByText('2010'));
  expect(day('February 28, 2010')).toBeEnabled();
  expect(day('Next')).toBeDisabled();
});

// Weeks start on Monday: 1 June 2025 is a Sunday and follows six empty cells, while 1 September
// 2025 is a Monday and follows none.
it.each([
  ['June 2025', 6, 30],
  ['September 2025', 0, 30],
  ['February 2024', 3, 29],
  ['February 2023', 2, 28],
])('starts %s after %i empty cells, with %i days', (title, empty, length) => {
  const [month, year] = title.split(' ');
  // The 28th exists in every month, so the date can't roll over into the next one.
  jest.setSystemTime(new Date(`${month} 28, ${year} 12:00`));
  renderWithProviders(<Picker />);
  open();
  // The first seven cells are the names of the weekdays. Of the others, those with a button are
  // days.
  const cells = screen
    .UNSAFE_getAllByType(TableCell)
    .slice(7)
    .map((cell) => within(cell).queryByRole('button') !== null);
  expect(cells.indexOf(true)).toBe(empty);
  expect(cells.filter(Boolean)).toHaveLength(length);
});

it('continues with the next day at midnight, unless the player has selected a range', async () => {
  // Here the timeouts are faked too, so that the hours can be skipped. One hour after 23:59 on 31
  // December, it is the next day and year.
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59) });
  const { result } = await renderHook(useDatePicker);
  const pass = (hours: number) => act(async () => jest.advanceTimersByTime(hours * 3_600_000));
  expect(result.current.dateFrom).toBe('2026-12-31');
  await pass(1);
  expect(result.current).toMatchObject({ dateFrom: '2027-01-01', dateTo: '2027-01-02' });

  // Another midnight passes after this, but a selected date must stay.
  await act(async () => result.current.setSelectedDateRange(new Date(2026, 11, 24)));
  await pass(24);
  expect(result.current.dateFrom).toBe('2026-12-24');
  jest.useRealTimers();
});
