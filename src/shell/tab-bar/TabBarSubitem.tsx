/*
 * Draws one submenu entry as a tile with an icon above its title. The entry's state and `bgColor`
 * decide the fill and the text colour, while the length of the title decides font size and line
 * count. A press goes through `openItem`, which calls `onClick` before it opens `href`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ariaCurrent } from '@/platform/buttonState';
import { type ColorToken, type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { Typography, useTextScale } from '@/ui/typography';
import { openItem } from './menu';
import { TabBarIcon } from './TabBarIcon';
import { LONG_WORD } from './TabBarTitle';
import type { SubmenuEntry } from './types';

/** Darker shades of the brand colours, on which small white text is readable. */
const darkerColors: Partial<Record<ColorToken, ColorToken>> = {
  'brand-color-1-500': 'brand-color-1-400',
  'brand-color-3-500': 'brand-color-3-300',
};

/**
 * Counts the characters of the whole title, spaces included.
 */
const TWO_LINES_LENGTH = 20;

export function TabBarSubitem({ title, icon, iconSvg, href, onClick, bgColor, isActive }: SubmenuEntry) {
  const themed = useStylesTheme(getStylesTheme);
  const { colors } = useTheme();
  const scale = useTextScale();
  // The tile grows with the text so that enlarged titles still fit: a scale of 1.5 gives 102 by
  // 120.
  const size = { width: 68 * scale, height: 80 * scale };
  // A tile with a fill of its own or a highlight needs the other text colour, even when it isn't
  // active.
  const color = isActive || bgColor ? 'secondary-17' : 'secondary-9';
  // Either test is enough. "Promotions" has ten characters without a space, and "Live casino games
  // now" has 21 characters but no long word; both get the smaller font and three lines.
  const isLong = LONG_WORD.test(title) || title.length > TWO_LINES_LENGTH;
  // Colours without a darker shade are used as they are. Without `bgColor` this is falsy, and the
  // style list skips it.
  const ownFill = bgColor && { backgroundColor: colors[darkerColors[bgColor] ?? bgColor] };
  // An entry's own colour wins over the highlight: `themed.active` comes after `ownFill` in the
  // style list and would replace it.
  const isHighlighted = isActive && !bgColor;
  return (
    <Pressable
      accessibilityRole="button"
      {...ariaCurrent(Boolean(isActive))}
      style={({ pressed }) => [
        stylesBase.tile,
        size,
        themed.tile,
        ownFill,
        isHighlighted && themed.active,
        pressed && stylesBase.pressed,
      ]}
      onPress={() => openItem({ href, onClick })}
    >
      {isHighlighted && <View style={[stylesBase.raisedArea, themed.active, themed.raised]} />}
      <TabBarIcon icon={icon} iconSvg={iconSvg} color={color} isBig />
      <Typography
        kind={color}
        size={isLong ? 'xxs' : 'xs'}
        strong
        align="center"
        numberOfLines={isLong ? 3 : 2}
        style={stylesBase.title}
      >
        {title}
      </Typography>
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  tile: { margin: 8, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  raisedArea: { position: 'absolute', top: 4, bottom: 4, left: 4, right: 4, borderRadius: 8 },
  title: { marginTop: 6 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  tile: { backgroundColor: colors['secondary-7'], ...shadows['shadow-2'] },
  active: { backgroundColor: colors['brand-color-1-400'] },
  raised: shadows['shadow-2'],
});
