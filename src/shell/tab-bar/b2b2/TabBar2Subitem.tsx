/*
 * Draws a submenu entry as a row of icon, title, optional badges and an arrow. A press goes to
 * `openItem`, so a handler passed as `onClick` runs before `href` is opened.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ariaCurrent } from '@/platform/buttonState';
import { Badge } from '@/ui/badge';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { openItem } from '../menu';
import { TabBarIcon } from '../TabBarIcon';
import type { SubmenuEntry } from '../types';

/** Submenu entry, shown as a row. */
export function TabBar2Subitem(entry: SubmenuEntry) {
  // `isActive` is used only for accessibility here and doesn't change the look of the row. `count`
  // and `badge` are separate, so a row can show both numbers.
  const { title, icon, iconSvg, href, onClick, isActive, badge, count, children } = entry;
  const themed = useStylesTheme(getStylesTheme);
  // The test for `undefined` matters: a `count` of 0 still takes the branch with the row's own
  // `Badge`, and `children` stays hidden. Only entries without any `count` show their `children`.
  return (
    <Pressable
      accessibilityRole="button"
      {...ariaCurrent(Boolean(isActive))}
      style={({ pressed }) => [stylesBase.row, themed.row, pressed && stylesBase.pressed]}
      onPress={() => openItem({ href, onClick })}
    >
      <TabBarIcon icon={icon} iconSvg={iconSvg} color="secondary-9" />
      <Typography size="m" kind="secondary-9" strong style={stylesBase.title}>
        {title}
      </Typography>
      {/* With a `count`, `children` is its badge for the tab bar. A row would cut that off, and has its own. */}
      {count === undefined ? children && <View>{children}</View> : <Badge small count={count} />}
      {/* Sent by the server, independent of `count`. */}
      {badge && <Badge count={badge} />}
      <View style={stylesBase.arrow}>
        <Icon name="arrow-2" size={16} color="secondary-9" />
      </View>
    </Pressable>
  );
}

/**
 * The title takes all the free width, which pushes badges and arrow to the end of the row. The
 * arrow icon is turned by half a circle.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  title: { flex: 1 },
  arrow: { transform: [{ rotate: '180deg' }] },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  row: { backgroundColor: colors['secondary-7'], ...shadows['shadow-2'] },
});
