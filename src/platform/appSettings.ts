import { Linking } from 'react-native';

/** The phone's settings for this app: what has been refused can only be allowed there. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
