export { TabPane } from './TabPane';
export { Tabs } from './Tabs';
export { TabTile } from './TabTile';
