// Both designs' submenus, with their shared code. Loaded when an item with a submenu is first pressed.

export { TabBar2Submenu } from './second-family/TabBar2Submenu';
export { TabBarSubmenu } from './TabBarSubmenu';
