import { BackHandler } from 'react-native';
import { addBackHandler, pressBack } from './backHandlers';

let isListening = false;

/** Adds a handler of the phone's back button. A handler that returns true stops the others. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  if (!isListening) BackHandler.addEventListener('hardwareBackPress', pressBack);
  isListening = true;
  return addBackHandler(...handler);
}

/** Only browsers have an address bar, a forward button and a history that iframes share. */
export const showPaths = (_paths: readonly string[], _state?: unknown) => {};
export const onForwardPress = (_listener: (pageIndex: number) => void) => {};
export const coverFrameEntries = () => {};
