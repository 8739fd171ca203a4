export { DateRangePicker, type DateRangePickerProps } from './DateRangePicker';
export { DateRangePickerActions } from './DateRangePickerActions';
export {
  formatDate,
  formatInputValue,
  getDateOnlyString,
  getDayMoment,
  getUTCDate,
  isValidDate,
} from './dates';
export { ForwardBackwardSwitcher } from './ForwardBackwardSwitcher';
export { hexToRGB } from './hexToRGB';
export { MonthCalendar } from './MonthCalendar';
export { useDatePicker } from './useDatePicker';
export { type DateRange, useDateRangePicker } from './useDateRangePicker';
