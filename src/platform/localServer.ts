import { Platform } from 'react-native';

/** Scheme and host of the page that contains the app. Undefined on phones. */
export const pageAddress = Platform.OS === 'web' ? location.origin : undefined;

/** Address of the local server. It has served this page, or `npm run android` forwards its port from the phone. */
export const localServer = pageAddress ?? 'http://localhost:4100';
