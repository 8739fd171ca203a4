// Both designs' submenus load with the first press on an item that has one: what they share isn't needed before.

export { TabBar2Submenu } from './second-family/TabBar2Submenu';
export { TabBarSubmenu } from './TabBarSubmenu';
