import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { createListeners } from '@/platform/listeners';

/** The current settings, by the event that reports their changes. */
const settings = { reduceMotionChanged: false, screenReaderChanged: false };
let subscriptions: { remove: () => void }[] = [];
const listeners = createListeners();

function watch(event: keyof typeof settings, isOn: Promise<boolean>) {
  const set = (next: boolean) => {
    settings[event] = next;
    listeners.notify();
  };
  subscriptions.push(AccessibilityInfo.addEventListener(event, set));
  isOn.then(set);
}

function subscribe(listener: () => void) {
  const remove = listeners.add(listener);
  // All components share the subscriptions.
  if (!subscriptions.length) {
    watch('reduceMotionChanged', AccessibilityInfo.isReduceMotionEnabled());
    // Browsers don't report screen readers.
    if (Platform.OS !== 'web') watch('screenReaderChanged', AccessibilityInfo.isScreenReaderEnabled());
  }
  return () => {
    remove();
    if (listeners.size) return;
    for (const subscription of subscriptions) subscription.remove();
    subscriptions = [];
  };
}

/** Whether to avoid animations, because the player prefers reduced motion or uses a screen reader. */
export function useReducedMotion() {
  return useSyncExternalStore(subscribe, () => settings.reduceMotionChanged || settings.screenReaderChanged);
}
