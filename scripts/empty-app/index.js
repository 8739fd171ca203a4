import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

// The smallest possible app with the same tools, as a reference for `npm run bench`.
AppRegistry.registerComponent('empty', () => () => createElement(Text, null, 'Ready'));
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
