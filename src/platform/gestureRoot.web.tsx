/** Gestures need no root in a browser. A plain view keeps the gesture library out of the first page. */
export { View as GestureRoot } from 'react-native';
