interface BackHandler {
  /** Returns true if the press is handled and no other handler should run. */
  press: () => boolean;
  /** Belongs to an overlay, such as a modal, and runs before the handlers of the page. */
  isOverlay: boolean;
}

let handlers: readonly BackHandler[] = [];

/** Adds a handler and returns the function that removes it. */
export function addBackHandler(press: () => boolean, { isOverlay = false } = {}) {
  const handler = { press, isOverlay };
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

/** Runs the handlers, overlays first and the newest first, until one returns true. */
export function pressBack() {
  const overlays = handlers.filter(({ isOverlay }) => isOverlay);
  const others = handlers.filter(({ isOverlay }) => !isOverlay);
  return [...overlays, ...others].some(({ press }) => press());
}
