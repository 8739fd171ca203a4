import { logFailure } from '@/core/log';
import type { Page } from './backButton';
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
  /** The current page and those to which "back" leads, the oldest first. A reload keeps them. */
  pages?: readonly Page[];
}

/**
 * Query parameters that the address bar doesn't show, since it ends up in the browser's history and in sent links.
 * `should_confirm_email` would ask whoever opens a sent link for a confirmation.
 */
const HIDDEN = ['phone', 'userId', 'user_id', 'email', 'user_email', 'should_confirm_email'];

const getEntry = (): Entry => ({ position: 0, ...history.state });

let isListening = false;
let entry = getEntry();

/** Index of the app's first entry in the browser's history. After a reload, it may be that of a later one. */
const firstIndex = history.length - 1 - entry.position;

/** The current page and those before it, if this is a reload. */
export const reloadedPages = entry.pages;

/** Position of the entry above which an iframe has added its own. */
let framePosition: number | undefined;

/** Whether "back" leads through the iframe's pages. */
let canGoBackInFrame = true;

/** Whether a "back" has led to the iframe's entries, and is handled once the entry above them is reached again. */
let isReturning = false;

/** Whether a "back" on the first page is leading to the website before. */
let isLeaving = false;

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

/** Shows the path of the last page in the address bar. A reload returns to it. */
export const showPages = (pages: readonly Page[]) => updateEntry({ pages });

function updateEntry(changes: Partial<Entry>) {
  entry = { ...entry, ...changes };
  const page = entry.pages?.at(-1);
  try {
    history.replaceState(entry, '', page && getAddress(page.path));
  } catch (error) {
    // Safari allows a limited number of changes in a short time.
    logFailure(error);
    // The browser may also have rejected the pages' state, for example because of its size.
    if (changes.pages?.some(({ state }) => state)) showPages(changes.pages.map(({ path }) => ({ path })));
  }
}

function getAddress(path: string) {
  const address = new URL(location.origin + path);
  for (const name of HIDDEN) if (address.searchParams.has(name)) address.searchParams.delete(name);
  // The hash isn't part of the app's paths, but the gallery keeps its page there.
  if (withoutSlash(address) === withoutSlash(location)) address.hash = location.hash;
  return address;
}

const withoutSlash = ({ pathname }: { pathname: string }) => pathname.replace(/\/$/, '');

/**
 * Call when an iframe has added an entry to the browser's history. With `canGoBack`, "back" returns to the iframe's
 * previous page.
 */
export function noteFrameEntry(canGoBack: boolean) {
  framePosition = entry.position;
  canGoBackInFrame = canGoBack;
  if (!canGoBack) coverFrameEntries();
}

/**
 * Covers each entry that an iframe adds, until the returned function is called. No event reports them: the load event of a
 * slow page comes long after its entry, and a new hash has none.
 */
export function watchFrameEntries() {
  let { length } = history;
  const timer = setInterval(() => {
    if (history.length === length) return;
    noteFrameEntry(false);
    length = history.length;
  }, 100);
  return () => clearInterval(timer);
}

/** Adds an entry above those of an iframe. Otherwise "back" would first go through the iframe's pages. */
export function coverFrameEntries() {
  if (entry.position === framePosition) pushHistoryEntry();
}

function pushHistoryEntry() {
  entry = { ...entry, position: entry.position + 1 };
  history.pushState(entry, '');
}

/** Goes to the app's first entry, and from there to the website before. */
function leave() {
  // A full history has lost the first entry, so each further step may lead to another one of the app.
  if (isLeaving || !entry.position) return history.go(-1);
  isLeaving = true;
  framePosition = undefined;
  // A new entry is the last one, so the history's length tells how many are below it, including those of iframes.
  pushHistoryEntry();
  const last = history.length - 1;
  history.go(-Math.min(last, Math.max(entry.position, last - firstIndex)));
}

function listen() {
  if (isListening) return;
  isListening = true;

  const fillReserve = () => {
    isLeaving = false;
    while (entry.position < RESERVE) pushHistoryEntry();
  };
  addEventListener('click', fillReserve, true);
  // A press inside an iframe only moves the focus there. An iframe can also take the focus without a press.
  addEventListener('blur', () => navigator.userActivation?.isActive && fillReserve());
  addEventListener('popstate', () => {
    const { position, pages = [] } = getEntry();
    const steps = position - entry.position;
    // Otherwise the next "back" would leave a bank's page below the offline screen.
    if (steps < 0 && isOfflineScreenShown()) return history.go(-steps);
    // Stays above a game's entries, since a new entry above them would be added without a press.
    const isAboveGame = steps < 0 && !canGoBackInFrame && position === framePosition;
    // Firefox skips entries on which the player hasn't pressed anything, and the next "back" would leave the website.
    const hasSkipped = steps < -1 && !isLeaving;
    if (isAboveGame || hasSkipped) {
      isReturning = true;
      return history.go(-steps);
    }
    const isBack = steps < 0 || isReturning;
    isReturning = false;
    // The entry still has the address of another page.
    updateEntry({ position });
    if (steps > 0) forwardListeners.notify(pages.length - 1);
    if (isBack && !pressBack()) leave();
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
