// Adds missing platform features, so it has to be first.
import '@/platform/runtime';
// Removes a session id from the page's URL immediately.
import '@/platform/startPath';
import './headStart';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { AnyPressProvider } from '@/platform/anyPress';
import { keepNativeSplash } from '@/platform/nativeSplash';
import { normalizePresses } from '@/platform/presses';
import { appRecord } from './appRecord';
import { PreApp } from './PreApp';

keepNativeSplash();
normalizePresses();

const Root = () => createElement(AnyPressProvider, null, createElement(PreApp));

AppRegistry.registerComponent(appRecord.name, () => Root);

if (typeof document !== 'undefined') {
  AppRegistry.runApplication(appRecord.name, { rootTag: document.getElementById('root') });
}
