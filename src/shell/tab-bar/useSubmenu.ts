import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import type { TabBarEntry } from './types';

export function useSubmenu(config: TabBarEntry[], onToggle: (isOpen: boolean) => void) {
  const [pressedIndex, setPressedIndex] = useState<number>();
  /** The closing panel still shows this item's submenu. */
  const [lastOpenItem, setLastOpenItem] = useState<TabBarEntry>();

  // `config` may have changed since the item was pressed.
  const submenuIndex = pressedIndex !== undefined && config[pressedIndex]?.content ? pressedIndex : undefined;
  const item = submenuIndex === undefined ? undefined : config[submenuIndex];
  const isOpen = Boolean(item);

  /** Toggles the submenu of the item at this position. Without a position, closes the open submenu. */
  const setSubmenu = (position?: number) => {
    const isSameItem = position === submenuIndex;
    const pressedItem = position === undefined || isSameItem ? undefined : config[position];
    if (pressedItem?.content) {
      setPressedIndex(position);
      setLastOpenItem(pressedItem);
    } else {
      setPressedIndex(undefined);
    }
  };

  // The button of a notice, or a server event, may open another page, which the submenu would cover.
  useEffectOn(() => setPressedIndex(undefined), useLocation().pathname);

  const report = useEffectEvent(onToggle);
  useEffect(() => report(isOpen), [isOpen]);
  // The tab bar can unmount while a submenu is open, such as when a game opens.
  useEffect(() => () => report(false), []);

  return { submenuIndex, setSubmenu, closeSubmenu: () => setSubmenu(), isOpen, shownItem: item ?? lastOpenItem };
}
