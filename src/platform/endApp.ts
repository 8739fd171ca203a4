import { BackHandler } from 'react-native';

export function endApp() {
  BackHandler.exitApp();
}
