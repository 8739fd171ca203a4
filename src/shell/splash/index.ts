export { Offline } from './Offline';
export { OfflineScreen } from './OfflineScreen';
export { SplashScreen } from './SplashScreen';
