import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/core/lazyPart';
import { TabBarMenu } from './TabBarMenu';
import type { TabBarEntry } from './types';

const TabBarSubmenu = lazyPart(async () => (await import('./TabBarSubmenu')).TabBarSubmenu);

interface TabBarBodyProps {
  config: TabBarEntry[];
  isSubmenuOpen: (isOpen: boolean) => void;
}

/** The bar at the foot of the page, and the submenu panel that slides out from behind it. */
export function TabBarBody({ config, isSubmenuOpen }: TabBarBodyProps) {
  const [submenuIndex, setSubmenuIndex] = useState<number>();
  // A closing panel keeps its entries until it is gone.
  const [lastItem, setLastItem] = useState<TabBarEntry>();

  const openItem = submenuIndex === undefined ? undefined : config[submenuIndex];
  const item = openItem?.content ? openItem : undefined;

  const setSubmenu = (position?: number) => {
    const next = position !== submenuIndex && position !== undefined && config[position]?.content;
    setSubmenuIndex(next ? position : undefined);
    if (next) setLastItem(config[position]);
    if (next || item) isSubmenuOpen(Boolean(next));
  };

  const shown = item ?? lastItem;
  return (
    <View style={stylesBase.body} pointerEvents="box-none">
      {shown?.content && (
        <Suspense>
          <TabBarSubmenu
            show={Boolean(item)}
            subtitle={shown.title}
            submenu={shown.content}
            setSubmenu={() => setSubmenu()}
          />
        </Suspense>
      )}
      <TabBarMenu config={config} submenuIndex={submenuIndex} setSubmenu={setSubmenu} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  body: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2 },
});
