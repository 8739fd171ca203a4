/*
 * Provides the two kinds of bar entries, one that opens something and one that toggles a submenu.
 * Both only choose a press handler and props for `ItemFace`, which draws them alike and takes its
 * width from `ItemWidthContext`.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/ui/theme';
import { getItemLabel, openItem } from '../menu';
import type { TabBarContentProps } from '../TabBarContent';
import { TabBarIcon } from '../TabBarIcon';
import { TabBarTitle } from '../TabBarTitle';
import type { TabBarEntry } from '../types';
import { ItemWidthContext } from './ItemWidthContext';

/** Item that calls `onClick` and opens `href`. */
export function TabBar2Item({ href, onClick, ...rest }: TabBarEntry) {
  // `rest` carries `count` and `children` along, so badges and hints reach the face.
  return <ItemFace {...rest} onPress={() => openItem({ href, onClick })} />;
}

/** Item that toggles a submenu. */
export function TabBar2Content({ title, icon, iconSvg, activeColor, isActive, setSubmenu }: TabBarContentProps) {
  // Passes an explicit selection, which leaves out `count` and `children`. For this kind, active
  // and open are the same state.
  return <ItemFace {...{ title, icon, iconSvg, activeColor, isActive }} isOpen={isActive} onPress={setSubmenu} />;
}

interface ItemFaceProps
  extends Pick<TabBarEntry, 'title' | 'icon' | 'iconSvg' | 'activeColor' | 'isActive' | 'count' | 'children'> {
  /**
   * Left undefined for items without a submenu, so that `aria-expanded` isn't set and they aren't
   * announced as expandable.
   */
  isOpen?: boolean;
  onPress: () => void;
}

/**
 * The label for screen readers includes the count, as in "Gifts: 3"; a count of 0 or none leaves
 * the title alone.
 */
function ItemFace({
  title,
  icon,
  iconSvg,
  activeColor,
  isActive = false,
  isOpen,
  count,
  onPress,
  children,
}: ItemFaceProps) {
  const { colors } = useTheme();
  const width = useContext(ItemWidthContext);
  // Icon and title share this colour, and the mark uses the same `activeColor`, so the three
  // change together.
  const color = isActive ? activeColor : 'secondary-9';
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={getItemLabel(title, count)}
      aria-selected={isActive}
      aria-expanded={isOpen}
      style={({ pressed }) => [stylesBase.item, { width }, pressed && stylesBase.pressed]}
      onPress={onPress}
    >
      {isActive && <View style={[stylesBase.mark, { backgroundColor: colors[activeColor] }]} />}
      <TabBarIcon icon={icon} iconSvg={iconSvg} color={color} />
      <TabBarTitle title={title} color={color} />
      {children}
    </Pressable>
  );
}

/**
 * The mark is positioned absolutely, so icon and title don't move when an item becomes active.
 * `TabBarTitle` has side margins of -8, which cancel the padding of 8 here and give the title the
 * full width.
 */
const stylesBase = StyleSheet.create({
  item: { height: '100%', paddingTop: 12, paddingHorizontal: 8, alignItems: 'center' },
  pressed: { opacity: 0.6 },
  mark: {
    position: 'absolute',
    top: 0,
    left: 8,
    right: 8,
    height: 5,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
