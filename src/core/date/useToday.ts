import { useSyncExternalStore } from 'react';
import { DateManager } from './DateManager';

/** Interval at which the date is checked, in ms. */
const CHECK_INTERVAL = 10_000;

let today = new Date();
let timezoneOffset = today.getTimezoneOffset();

/** Returns a new object when the date or time zone changes. A new zone can move `today` and `now` to another date. */
function getToday() {
  const now = new Date();
  if (!DateManager.isDateToday(today) || now.getTimezoneOffset() !== timezoneOffset) {
    today = now;
    timezoneOffset = now.getTimezoneOffset();
  }
  return today;
}

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_INTERVAL);
  return () => clearInterval(timer);
}

/** Returns a time of the current day, and renders again when the next day begins. */
export const useToday = () => useSyncExternalStore(subscribe, getToday);
