/** Touch gestures work below this view. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
