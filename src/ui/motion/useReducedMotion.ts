/*
 * Keeps one shared copy of two system settings for all components that use the hook. The first
 * subscriber starts the system listeners and reads the initial values, later ones only join, and
 * the last one to leave stops the listeners. The hook returns true if either setting is on.
 */
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { createListeners } from '@/platform/listeners';

/**
 * Outlives the subscriptions, so a component that mounts later sees the last known values until
 * the new reading arrives.
 */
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

export function useReducedMotion() {
  // The snapshot is a boolean, so a change that leaves the combined result as it was causes no
  // render.
  return useSyncExternalStore(subscribe, () => settings.reduceMotion || settings.screenReader);
}
