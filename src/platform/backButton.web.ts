import { logFailure } from '@/core/log';
import { addBackHandler, pressBack } from './backHandlers';
import { createListeners } from './listeners';
import { isOfflineScreenShown } from './reachability';

/**
 * Number of history entries above the page's first one. Each "back" uses up one of them and fires an event, instead of
 * leaving the website. Browsers skip entries that were added without a press, so every press fills them up.
 */
const RESERVE = 10;

interface Entry {
  /** Number of the app's entries below this one. */
  position: number;
  /** Paths of the pages to which "back" leads, the oldest first. A reload keeps them. */
  previousPaths: readonly string[];
}

const getEntry = (): Entry => ({ position: 0, previousPaths: [], ...history.state });

let isListening = false;
let entry = getEntry();
let path: string | undefined;

/** Pages before the current one, if this is a reload. */
export const { previousPaths } = entry;

/** Position of the entry above which an iframe has added its own. */
let framePosition: number | undefined;

/** Adds a handler for the browser's back button and the Escape key. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  listen();
  // A modal above a bank's page.
  if (handler[1]?.isOverlay) coverFrameEntries();
  return addBackHandler(...handler);
}

const forwardListeners = createListeners<[pageIndex: number]>();

/** Calls the listener with the index of the page to which the browser's forward button leads. */
export const onForwardPress = (listener: (pageIndex: number) => void) => forwardListeners.add(listener);

/** Shows the last path in the address bar. A reload returns to it. */
export function showPaths(paths: readonly string[]) {
  path = paths.at(-1);
  updateEntry({ previousPaths: paths.slice(0, -1) });
}

function updateEntry(changes: Partial<Entry>) {
  entry = { ...entry, ...changes };
  try {
    // The hash isn't part of the app's paths: the gallery keeps its page there.
    history.replaceState(entry, '', path && path + location.hash);
  } catch (error) {
    // Safari allows a limited number of changes in a short time.
    logFailure(error);
  }
}

/** Call when an iframe has loaded another page, which adds an entry to the browser's history. */
export const noteFrameEntry = () => {
  framePosition = entry.position;
};

/** Adds an entry above those of an iframe. Otherwise "back" would first go through the iframe's pages. */
export function coverFrameEntries() {
  if (entry.position === framePosition) pushHistoryEntry();
}

function pushHistoryEntry() {
  entry = { ...entry, position: entry.position + 1 };
  history.pushState(entry, '');
}

function listen() {
  if (isListening) return;
  isListening = true;

  const fillReserve = () => {
    while (entry.position < RESERVE) pushHistoryEntry();
  };
  addEventListener('click', fillReserve, true);
  addEventListener('popstate', () => {
    const { position, previousPaths } = getEntry();
    const steps = position - entry.position;
    // Otherwise the next "back" would leave a bank's page below the offline screen.
    if (steps < 0 && isOfflineScreenShown()) return history.go(-steps);
    // The entry still has the address of another page.
    updateEntry({ position });
    if (steps > 0) forwardListeners.notify(previousPaths.length);
    // Unhandled on the first page: goes to the app's first entry, and from there to the website before.
    if (steps < 0 && !pressBack()) history.go(-position || -1);
  });
  // Captured, since text fields stop the propagation of key events.
  addEventListener(
    'keydown',
    ({ key, isComposing }) => {
      if (key === 'Escape' && !isComposing) pressBack();
    },
    true,
  );
}
