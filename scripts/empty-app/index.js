import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

// The smallest app that the same tools can make: what `npm run bench` compares with.
AppRegistry.registerComponent('empty', () => () => createElement(Text, null, 'Ready'));
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
