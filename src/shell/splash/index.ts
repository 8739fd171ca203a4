export { SplashScreen } from './SplashScreen';
export { whenInitDataIsAsked } from './start';
