import { Linking } from 'react-native';

/** Opens the phone's settings for this app, the only place where a denied permission can be granted. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
