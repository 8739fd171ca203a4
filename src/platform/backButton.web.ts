const handlers: (() => boolean)[] = [];
let listening = false;

/** Here the browser's back button and Escape are the phone's back button. */
export function onBackPress(handler: () => boolean) {
  listen();
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

function press() {
  return handlers.toReversed().some((handler) => handler());
}

function listen() {
  if (listening) return;
  listening = true;

  // The app keeps one entry of the browser's history above its own page, so that "back" can be caught.
  history.pushState(null, '');
  addEventListener('popstate', () => {
    if (press()) history.pushState(null, '');
    else history.back();
  });
  addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') press();
  });
}
