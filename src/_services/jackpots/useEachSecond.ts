import { useEffect, useEffectEvent, useState } from 'react';
import { createListeners } from '@/platform/listeners';

export const SECOND = 1000;
const listeners = createListeners();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Notifies all listeners at once, so that React renders them together. */
function tick() {
  timer = setTimeout(tick, SECOND - (Date.now() % SECOND));
  listeners.notify();
}

function subscribe(listener: () => void) {
  const remove = listeners.add(listener);
  if (listeners.size === 1) timer = setTimeout(tick, SECOND - (Date.now() % SECOND));
  return () => {
    remove();
    if (listeners.size === 0) clearTimeout(timer);
  };
}

const getCurrentSecond = () => Math.floor(Date.now() / SECOND) * SECOND;

/** Returns the time in ms, rounded down to a second. Rerenders each second while `isOn` and `isVisible()` are true. */
export function useEachSecond(isOn: boolean, isVisible: () => boolean) {
  const [second, setSecond] = useState(getCurrentSecond);
  const update = useEffectEvent(() => {
    if (isVisible()) setSecond(getCurrentSecond());
  });
  useEffect(() => (isOn ? subscribe(() => update()) : undefined), [isOn]);
  return second;
}
