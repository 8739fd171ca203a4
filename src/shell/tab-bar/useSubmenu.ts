import { useEffect, useEffectEvent, useState } from 'react';
import type { TabBarEntry } from './types';

/** State of the open submenu. Pressing its item again, or one without a submenu, closes it. */
export function useSubmenu(config: TabBarEntry[], isSubmenuOpen: (isOpen: boolean) => void) {
  const [chosenIndex, setChosenIndex] = useState<number>();
  // Keeps the entries visible while the panel closes.
  const [lastItem, setLastItem] = useState<TabBarEntry>();

  // The list may have changed since the item was pressed.
  const submenuIndex = chosenIndex !== undefined && config[chosenIndex]?.content ? chosenIndex : undefined;
  const item = submenuIndex === undefined ? undefined : config[submenuIndex];
  const isOpen = Boolean(item);

  const setSubmenu = (position?: number) => {
    const next = position === undefined || position === submenuIndex ? undefined : config[position];
    setChosenIndex(next?.content && position);
    if (next?.content) setLastItem(next);
  };

  const report = useEffectEvent(isSubmenuOpen);
  useEffect(() => {
    report(isOpen);
    // Also reports a closed submenu on unmount, such as when a game opens.
    return () => {
      if (isOpen) report(false);
    };
  }, [isOpen]);

  return { submenuIndex, setSubmenu, isOpen, shown: item ?? lastItem };
}
