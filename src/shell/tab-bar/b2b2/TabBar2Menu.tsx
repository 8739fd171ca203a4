/*
 * Draws a themed bar 72 high whose items share its width equally. The share is passed down through
 * `ItemWidthContext`, so `TabBarItems` can render `TabBar2Item` and `TabBar2Content` without
 * knowing about widths.
 */
import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { TabBarItems, type TabBarMenuProps } from '../TabBarItems';
import { ItemWidthContext } from './ItemWidthContext';
import { TabBar2Content, TabBar2Item } from './TabBar2Item';

/**
 * The share follows from the number of entries in `config`: four give "25%" each, five give "20%".
 */
export function TabBar2Menu(props: TabBarMenuProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.bar, themed.bar]} accessibilityRole="tablist">
      <ItemWidthContext value={`${100 / props.config.length}%`}>
        <TabBarItems {...props} Item={TabBar2Item} ToggleItem={TabBar2Content} />
      </ItemWidthContext>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  bar: { height: 72, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  bar: { backgroundColor: colors['secondary-7'], ...shadows['shadow-3'] },
});
