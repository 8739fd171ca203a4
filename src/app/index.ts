// Installs what the platform lacks, so it comes first.
import '@/platform/runtime';
// Takes a session out of the page's address at once.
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
