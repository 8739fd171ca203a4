import { Pressable, StyleSheet } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { TabProps } from './types';

export interface TabTileProps extends TabProps {
  /** Colour of the active tile. */
  kind?: 'active' | 'primary';
  size?: 'm' | 's';
}

/** A tab that has a background while it is active. */
export function TabTile({
  text,
  textWrap = (label) => label,
  index,
  active = false,
  onChange,
  kind = 'active',
  size = 'm',
  style,
  ...rest
}: TabTileProps) {
  const fills = useStylesTheme(getStylesTheme);
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      hitSlop={size === 's' ? 8 : undefined}
      {...rest}
      style={({ pressed }) => [
        stylesBase.tile,
        stylesBase[size],
        active && fills[kind],
        pressed && stylesBase.pressed,
        style,
      ]}
      onPress={() => index !== undefined && onChange?.(index)}
    >
      {textWrap(
        <Typography kind="secondary-17" strong align="center" numberOfLines={1}>
          {text}
        </Typography>,
        { active, index },
      )}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8, borderRadius: 4 },
  m: { height: 48 },
  s: { height: 28 },
  pressed: { opacity: 0.6 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  active: { backgroundColor: colors['brand-color-2-500'] },
  primary: { backgroundColor: colors['brand-color-3-300'] },
});
