/** Required around all views with gesture handlers. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
