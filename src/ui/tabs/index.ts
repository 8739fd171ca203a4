export { TabPane, type TabPaneProps } from './TabPane';
export { Tabs, type TabsProps } from './Tabs';
export { TabTile, type TabTileProps } from './TabTile';
export type { TabProps } from './types';
