import { addBackHandler, pressBack } from './backHandlers';

let isListening = false;

/** Here the browser's back button and Escape are the phone's back button. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  listen();
  return addBackHandler(...handler);
}

/** For frames that go: the browser would first go back through the pages that they have shown, which nobody sees. */
export function coverHistory() {
  if (isListening) history.pushState(null, '');
}

function listen() {
  if (isListening) return;
  isListening = true;

  // The app keeps one entry of the browser's history above its own page, so that "back" can be caught.
  history.pushState(null, '');
  addEventListener('popstate', () => {
    if (pressBack()) history.pushState(null, '');
    else history.back();
  });
  // Heard on its way down: text fields keep their keys to themselves.
  addEventListener(
    'keydown',
    ({ key, isComposing }) => {
      if (key === 'Escape' && !isComposing) pressBack();
    },
    true,
  );
}
