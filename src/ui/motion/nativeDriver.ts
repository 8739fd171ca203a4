import { Platform } from 'react-native';

/** Browsers have no native driver: `Animated.timing(value, { toValue: 1, ...nativeDriver })`. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
