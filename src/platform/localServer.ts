import { Platform } from 'react-native';

/** Address of the local server. It has served this page, or `npm run android` forwards its port from the phone. */
export const localServer = Platform.OS === 'web' ? location.origin : 'http://localhost:4100';
