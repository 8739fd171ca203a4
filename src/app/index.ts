// Installs what the platform lacks, so it comes first.
import '@/platform/runtime';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { keepNativeSplash } from '@/platform/nativeSplash';
import { OutsidePressProvider } from '@/platform/outsidePress';
import { pressAsOnPhone } from '@/platform/presses';
import { onReachability } from '@/platform/reachability';
// Takes a session out of the page's address at once.
import '@/platform/startPath';
import { appRecord } from './appRecord';
import { PreApp } from './PreApp';
import { prefetchApp } from './prefetch';

keepNativeSplash();
pressAsOnPhone();
prefetchApp();
// The splash asks nothing of the server before it knows of the network; while someone listens, that stays known.
onReachability(() => {});

const Root = () => createElement(OutsidePressProvider, null, createElement(PreApp));

AppRegistry.registerComponent(appRecord.name, () => Root);

if (typeof document !== 'undefined') {
  AppRegistry.runApplication(appRecord.name, { rootTag: document.getElementById('root') });
}
