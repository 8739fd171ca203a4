import { Platform } from 'react-native';

/** Lets a phone animate beside the app's own work: `Animated.timing(value, { toValue: 1, ...nativeDriver })`. Browsers have none. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
