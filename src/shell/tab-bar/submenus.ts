// The submenus of all layout versions, with their shared code. Loaded when an item with a submenu is first pressed.

export { TabBar2Submenu } from './b2b2/TabBar2Submenu';
export { TabBarSubmenu } from './TabBarSubmenu';
