import { useSyncExternalStore } from 'react';
import { DateManager } from './DateManager';

/** Interval at which the date is checked, in ms. */
const CHECK_INTERVAL = 10_000;

let today = new Date();

/** Returns the same object until the day changes. */
function getToday() {
  if (!DateManager.isDateToday(today)) today = new Date();
  return today;
}

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_INTERVAL);
  return () => clearInterval(timer);
}

/** Returns a time of the current day, and renders again when the next day begins. */
export const useToday = () => useSyncExternalStore(subscribe, getToday);
