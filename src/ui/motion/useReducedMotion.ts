import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;
let subscription: { remove: () => void } | undefined;
const listeners = new Set<() => void>();

function setReduced(next: boolean) {
  reduced = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  // All elements share one subscription to the phone's setting.
  if (!subscription) {
    subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    subscription?.remove();
    subscription = undefined;
  };
}

/** Whether the player asked the phone for less motion. */
export function useReducedMotion() {
  return useSyncExternalStore(subscribe, () => reduced);
}
