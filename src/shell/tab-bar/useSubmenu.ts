import { useState } from 'react';
import type { TabBarEntry } from './types';

/** Which item's submenu is open. A plain item closes it, and so does a second press on its own. */
export function useSubmenu(config: TabBarEntry[], isSubmenuOpen: (isOpen: boolean) => void) {
  const [chosenIndex, setSubmenuIndex] = useState<number>();
  // A closing panel keeps its entries until it is gone.
  const [lastItem, setLastItem] = useState<TabBarEntry>();

  // The server's list may have changed since.
  const submenuIndex = chosenIndex !== undefined && config[chosenIndex]?.content ? chosenIndex : undefined;
  const item = submenuIndex === undefined ? undefined : config[submenuIndex];

  const setSubmenu = (position?: number) => {
    const next = position !== submenuIndex && position !== undefined && config[position]?.content;
    setSubmenuIndex(next ? position : undefined);
    if (next) setLastItem(config[position]);
    if (next || item) isSubmenuOpen(Boolean(next));
  };

  return { submenuIndex, setSubmenu, isOpen: Boolean(item), shown: item ?? lastItem };
}
