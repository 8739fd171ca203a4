import { BackHandler } from 'react-native';
import { addBackHandler, pressBack } from './backHandlers';

let isListening = false;

/** Calls the handler when the phone's back button is pressed, unless another one has used the press up. */
export function onBackPress(...handler: Parameters<typeof addBackHandler>) {
  if (!isListening) BackHandler.addEventListener('hardwareBackPress', pressBack);
  isListening = true;
  return addBackHandler(...handler);
}
