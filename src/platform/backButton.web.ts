import { addBackHandler, pressBack } from './backHandlers';

let isListening = false;

/** Adds a handler for the back button. In a browser, its own back button and the Escape key have this role. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  listen();
  return addBackHandler(...handler);
}

/**
 * Call when an iframe unmounts. Its pages stay in the browser's history, and "back" would first go through them. A new
 * entry on top lets "back" reach the app's handlers.
 */
export function pushHistoryEntry() {
  if (isListening) history.pushState(null, '');
}

function listen() {
  if (isListening) return;
  isListening = true;

  // One extra history entry, so that "back" fires an event instead of leaving the page.
  history.pushState(null, '');
  addEventListener('popstate', () => {
    // The event has used up the extra entry. If a handler took the press, adds an entry again. Otherwise leaves the
    // page.
    if (pressBack()) history.pushState(null, '');
    else history.back();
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
