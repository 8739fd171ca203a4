import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { createListeners } from '@/platform/listeners';

/** The phone's settings. Both count as off until they have been read. */
const settings = { reduceMotion: false, screenReader: false };
let subscriptions: { remove: () => void }[] = [];
const listeners = createListeners();

function watch(setting: keyof typeof settings, initialValue: Promise<boolean>) {
  const set = (next: boolean) => {
    settings[setting] = next;
    listeners.notify();
  };
  subscriptions.push(AccessibilityInfo.addEventListener(`${setting}Changed`, set));
  initialValue.then(set);
}

function subscribe(listener: () => void) {
  const remove = listeners.add(listener);
  // All components share the subscriptions.
  if (!subscriptions.length) {
    watch('reduceMotion', AccessibilityInfo.isReduceMotionEnabled());
    // Browsers don't report screen readers.
    if (Platform.OS !== 'web') watch('screenReader', AccessibilityInfo.isScreenReaderEnabled());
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
  return useSyncExternalStore(subscribe, () => settings.reduceMotion || settings.screenReader);
}
