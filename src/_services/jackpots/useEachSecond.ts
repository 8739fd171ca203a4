import { useEffect, useEffectEvent, useState } from 'react';
import { createListeners } from '@/platform/listeners';

export const SECOND = 1000;
const listeners = createListeners();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Tells all at once, so that they are drawn together. */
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

const thisSecond = () => Math.floor(Date.now() / SECOND) * SECOND;

/** The time in whole seconds, the same for all; it stands still while it is off, or while nobody sees what it moves. */
export function useEachSecond(isOn: boolean, isSeen: () => boolean) {
  const [second, setSecond] = useState(thisSecond);
  const follow = useEffectEvent(() => {
    if (isSeen()) setSecond(thisSecond());
  });
  useEffect(() => (isOn ? subscribe(() => follow()) : undefined), [isOn]);
  return second;
}
