import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;
const listeners = new Set<() => void>();

function setReduced(next: boolean) {
  reduced = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  // The phone is asked once, by the first element that wants to move.
  if (!listeners.size) {
    AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
  }
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the player asked the phone for less motion. */
export function useReducedMotion() {
  return useSyncExternalStore(subscribe, () => reduced);
}
