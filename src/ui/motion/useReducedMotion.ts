import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

const reasons = { reduceMotionChanged: false, screenReaderChanged: false };
let subscriptions: { remove: () => void }[] = [];
const listeners = new Set<() => void>();

function watch(reason: keyof typeof reasons, isOn: Promise<boolean>) {
  const set = (next: boolean) => {
    reasons[reason] = next;
    for (const listener of listeners) listener();
  };
  subscriptions.push(AccessibilityInfo.addEventListener(reason, set));
  isOn.then(set);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  // All elements share the subscriptions to the phone's settings.
  if (!subscriptions.length) {
    watch('reduceMotionChanged', AccessibilityInfo.isReduceMotionEnabled());
    // A browser doesn't tell.
    if (Platform.OS !== 'web') watch('screenReaderChanged', AccessibilityInfo.isScreenReaderEnabled());
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    for (const subscription of subscriptions) subscription.remove();
    subscriptions = [];
  };
}

/** Whether the player asked the phone for less motion, or has it read aloud: what moves on would interrupt that. */
export function useReducedMotion() {
  return useSyncExternalStore(subscribe, () => reasons.reduceMotionChanged || reasons.screenReaderChanged);
}
