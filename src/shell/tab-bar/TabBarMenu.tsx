/*
 * Draws the bar as a themed row 80 high and leaves the entries to `TabBarItems`. That receives the
 * props unchanged plus two components, `TabBarItem` as `Item` and `TabBarContent` as `ToggleItem`,
 * so this bar decides only how entries look.
 */
import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { TabBarContent } from './TabBarContent';
import { TabBarItem } from './TabBarItem';
import { TabBarItems, type TabBarMenuProps } from './TabBarItems';

export function TabBarMenu(props: TabBarMenuProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.bar, themed.bar]} accessibilityRole="tablist">
      <TabBarItems {...props} Item={TabBarItem} ToggleItem={TabBarContent} />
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

/**
 * Kept apart from `stylesBase` because these values depend on the current theme.
 */
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  bar: { backgroundColor: colors['secondary-7'], ...shadows['shadow-3'] },
});
