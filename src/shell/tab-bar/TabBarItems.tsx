import type { ComponentType } from 'react';
import { HintsHiddenContext } from './HintsHiddenContext';
import { getItemKey } from './menu';
import type { TabBarContentProps } from './TabBarContent';
import type { TabBarEntry } from './types';

export interface TabBarMenuProps {
  config: TabBarEntry[];
  /** Index of the item whose submenu is open. */
  submenuIndex?: number;
  /** Toggles the submenu of the item at this position. */
  setSubmenu: (position: number) => void;
}

interface TabBarItemsProps extends TabBarMenuProps {
  Item: ComponentType<TabBarEntry>;
  ToggleItem: ComponentType<TabBarContentProps>;
}

export function TabBarItems({ config, submenuIndex, setSubmenu, Item, ToggleItem }: TabBarItemsProps) {
  const items = config.map((item, position) => {
    const key = getItemKey(item, position);
    if (item.content) {
      return (
        <ToggleItem key={key} {...item} isActive={submenuIndex === position} setSubmenu={() => setSubmenu(position)} />
      );
    }
    if (item.href || item.onClick) {
      const onClick = () => {
        // Closes an open submenu, since this item has none.
        setSubmenu(position);
        item.onClick?.();
      };
      return <Item key={key} {...item} onClick={onClick} />;
    }
    return null;
  });
  return <HintsHiddenContext value={submenuIndex !== undefined}>{items}</HintsHiddenContext>;
}
