import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { TabBarContent } from './TabBarContent';
import { TabBarItem } from './TabBarItem';
import type { TabBarEntry } from './types';

interface TabBarMenuProps {
  config: TabBarEntry[];
  /** Position of the item whose submenu is open. */
  submenuIndex?: number;
  setSubmenu: (position: number) => void;
}

export function TabBarMenu({ config, submenuIndex, setSubmenu }: TabBarMenuProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.bar, themed.bar]} accessibilityRole="tablist">
      {config.map((item, position) => {
        const key = `${item.title} ${item.href}`;
        if (item.content) {
          return (
            <TabBarContent
              key={key}
              {...item}
              isActive={submenuIndex === position}
              setSubmenu={() => setSubmenu(position)}
            />
          );
        }
        if (item.href || item.onClick) {
          const onClick = () => {
            setSubmenu(position);
            item.onClick?.();
          };
          return <TabBarItem key={key} {...item} onClick={onClick} />;
        }
        return null;
      })}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  bar: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingHorizontal: 8,
  },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  bar: { backgroundColor: colors['secondary-7'], ...shadows['shadow-3'] },
});
