import { Linking, Platform } from 'react-native';

/**
 * Opens the phone's settings for this app, the only place where a denied permission can be granted. Undefined in
 * browsers: a web page can't open their settings.
 */
export const openAppSettings = Platform.OS === 'web' ? undefined : () => Linking.openSettings();
