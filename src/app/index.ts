import { AppRegistry } from 'react-native';
import { keepNativeSplash } from '@/platform/nativeSplash';
import { appRecord } from './appRecord';
import { PreApp } from './PreApp';

keepNativeSplash();

AppRegistry.registerComponent(appRecord.name, () => PreApp);

if (typeof document !== 'undefined') {
  AppRegistry.runApplication(appRecord.name, { rootTag: document.getElementById('root') });
}
