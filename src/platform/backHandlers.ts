import { isOfflineScreenShown } from './reachability';
import { rememberPressTime } from './repeatedPress';

interface BackHandler {
  /** Returns true if it has handled the press. */
  press: () => boolean;
  isOverlay: boolean;
}

let handlers: readonly BackHandler[] = [];

export function addBackHandler(press: () => boolean, { isOverlay = false } = {}) {
  const handler = { press, isOverlay };
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

/** Runs the handlers, overlays first and the newest first, until one returns true. */
export function pressBack() {
  // The player doesn't see what the press would close.
  if (isOfflineScreenShown()) return true;
  rememberPressTime();
  const overlays = handlers.filter(({ isOverlay }) => isOverlay);
  const others = handlers.filter(({ isOverlay }) => !isOverlay);
  return [...overlays, ...others].some(({ press }) => press());
}
