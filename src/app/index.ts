import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('corvina', () => () => createElement(Text, null, 'hi'));
if (typeof document !== 'undefined')
  AppRegistry.runApplication('corvina', { rootTag: document.getElementById('root') });
