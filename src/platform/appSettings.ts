import { Linking, Platform } from 'react-native';

/** Opens the phone's settings for this app, where the player can grant a denied permission. */
export const openAppSettings = Platform.OS === 'web' ? undefined : () => Linking.openSettings();
