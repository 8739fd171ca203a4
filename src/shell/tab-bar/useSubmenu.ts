import { useEffect, useEffectEvent, useState } from 'react';
import type { TabBarEntry } from './types';

/** Which item's submenu is open. A plain item closes it, and so does a second press on its own. */
export function useSubmenu(config: TabBarEntry[], isSubmenuOpen: (isOpen: boolean) => void) {
  const [chosenIndex, setChosenIndex] = useState<number>();
  // A closing panel keeps its entries until it is gone.
  const [lastItem, setLastItem] = useState<TabBarEntry>();

  // The server's list may have changed since.
  const submenuIndex = chosenIndex !== undefined && config[chosenIndex]?.content ? chosenIndex : undefined;
  const item = submenuIndex === undefined ? undefined : config[submenuIndex];
  const isOpen = Boolean(item);

  const setSubmenu = (position?: number) => {
    const next = position === undefined || position === submenuIndex ? undefined : config[position];
    setChosenIndex(next?.content && position);
    if (next?.content) setLastItem(next);
  };

  const tell = useEffectEvent(isSubmenuOpen);
  useEffect(() => {
    tell(isOpen);
    // Also when the whole bar goes, such as for a game.
    return () => {
      if (isOpen) tell(false);
    };
  }, [isOpen]);

  return { submenuIndex, setSubmenu, isOpen, shown: item ?? lastItem };
}
