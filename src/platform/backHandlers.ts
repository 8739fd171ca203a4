interface BackHandler {
  press: () => boolean;
  floats: boolean;
}

let handlers: readonly BackHandler[] = [];

/** `floats`: for what lies above the page, and is asked before it, whichever came first. */
export function addBackHandler(press: () => boolean, { floats = false } = {}) {
  const handler = { press, floats };
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

/** The newest handler is asked first; one that answers `true` has used the press up. */
export function pressBack() {
  const [above, below] = [true, false].map((floats) => handlers.filter((handler) => handler.floats === floats));
  return [...(above ?? []), ...(below ?? [])].some(({ press }) => press());
}
