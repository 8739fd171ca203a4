import { addBackHandler, pressBack } from './backHandlers';

let isListening = false;

/** Adds a handler for the browser's back button and the Escape key. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  listen();
  return addBackHandler(...handler);
}

/**
 * Call when an iframe unmounts. Otherwise "back" would first go through its pages, which stay in the browser's history.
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
    // The event has used up the extra entry.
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
