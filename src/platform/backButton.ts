import { BackHandler } from 'react-native';
import { addBackHandler, pressBack } from './backHandlers';

/** A page in the app's history. */
export interface Page {
  /** The path with its query. */
  path: string;
  /** The state of the location, such as the page to open after the sign-in. */
  state?: unknown;
}

let isListening = false;

/** Adds a handler of the phone's back button. A handler that returns true stops the others. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  if (!isListening) BackHandler.addEventListener('hardwareBackPress', pressBack);
  isListening = true;
  return addBackHandler(...handler);
}

/** Only browsers have an address bar, a forward button and a history that iframes share. */
export const showPages = (_pages: readonly Page[]) => {};
export const onForwardPress = (_listener: (pageIndex: number) => void) => {};
export const coverFrameEntries = () => {};
