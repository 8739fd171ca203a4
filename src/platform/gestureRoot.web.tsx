/** In a browser gestures need no root, so the first page loads without their library. */
export { View as GestureRoot } from 'react-native';
