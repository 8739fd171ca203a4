/*
 * Puts the submenu and the bar into one container and connects both through `useSubmenu`. The
 * submenu is mounted only for a shown item with `content`, while `isOpen` controls its visibility.
 * The container lets touches through to what lies behind it, but its children still receive them.
 */
import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyPart } from '@/core/lazyPart';
import { bodyStyles, type TabBarBodyProps } from '../TabBarBody';
import { useSubmenu } from '../useSubmenu';
import { TabBar2Menu } from './TabBar2Menu';

/**
 * Loaded on first render. Until then `Suspense` has no fallback and shows nothing, while the bar
 * outside it stays usable.
 */
const TabBar2Submenu = lazyPart(async () => (await import('../submenus')).TabBar2Submenu);

/** Tab bar of the layout version B2B2: items of equal width, and a submenu with titled groups. */
export function TabBar2Body({ config, isSubmenuOpen }: TabBarBodyProps) {
  const { submenuIndex, setSubmenu, closeSubmenu, isOpen, shownItem } = useSubmenu(config, isSubmenuOpen);
  return (
    <View style={bodyStyles.body} pointerEvents="box-none">
      {shownItem?.content && (
        <Suspense>
          <TabBar2Submenu show={isOpen} title={shownItem.title} submenu={shownItem.content} setSubmenu={closeSubmenu} />
        </Suspense>
      )}
      <TabBar2Menu config={config} submenuIndex={submenuIndex} setSubmenu={setSubmenu} />
    </View>
  );
}
