export { SplashScreen } from './SplashScreen';
export { initDataRequested } from './start';
