import { Platform } from 'react-native';

/**
 * Animation option that uses the native driver where there is one: `Animated.timing(value, { toValue: 1,
 * ...nativeDriver })`.
 */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
