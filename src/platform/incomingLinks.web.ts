import { startLink } from './startPath.web';

/** A browser opens the app anew for every link. */
export function onIncomingLink(listener: (link: string) => void) {
  listener(startLink);
  return () => {};
}
