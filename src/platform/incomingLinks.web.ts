import { startLink } from './startPath.web';

/** Calls the listener with the page's URL: in a browser every link loads the app again. */
export function onIncomingLink(listener: (link: string) => void) {
  listener(startLink);
  return () => {};
}
