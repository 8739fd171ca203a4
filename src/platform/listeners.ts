/** Creates a set of callbacks that are called together. */
export function createListeners<Args extends unknown[] = []>() {
  const listeners = new Set<(...args: Args) => void>();
  return {
    get size() {
      return listeners.size;
    },
    /** Adds a listener and returns the function that removes it. */
    add(listener: (...args: Args) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify(...args: Args) {
      for (const listener of listeners) listener(...args);
    },
  };
}
