import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/core/lazyPart';
import { TabBarMenu } from './TabBarMenu';
import type { TabBarEntry } from './types';
import { useSubmenu } from './useSubmenu';

const TabBarSubmenu = lazyPart(async () => (await import('./submenus')).TabBarSubmenu);

export interface TabBarBodyProps {
  config: TabBarEntry[];
  /** Called on mount, and when a submenu opens or closes. */
  isSubmenuOpen: (isOpen: boolean) => void;
}

/** The tab bar with its submenu panel. */
export function TabBarBody({ config, isSubmenuOpen }: TabBarBodyProps) {
  const { submenuIndex, setSubmenu, closeSubmenu, isOpen, shownItem } = useSubmenu(config, isSubmenuOpen);
  return (
    <View style={bodyStyles.body} pointerEvents="box-none">
      {shownItem?.content && (
        <Suspense>
          <TabBarSubmenu
            show={isOpen}
            subtitle={shownItem.title}
            submenu={shownItem.content}
            setSubmenu={closeSubmenu}
          />
        </Suspense>
      )}
      <TabBarMenu config={config} submenuIndex={submenuIndex} setSubmenu={setSubmenu} />
    </View>
  );
}

export const bodyStyles = StyleSheet.create({
  body: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2 },
});
