import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { TabProps } from './types';

export interface TabPaneProps extends TabProps {
  /** Colour of the active tab. */
  color?: ColorToken;
  /** Renders labels in white, and the active one in bold. */
  activeBold?: boolean;
  icon?: IconName;
  /** Shows the icon in white, on a disc in the colour of the line. */
  iconCircle?: boolean;
  /** Uses `color` also for the line and the icon of an inactive tab. */
  fixedColor?: boolean;
}

export function TabPane({
  text,
  textWrap = (label) => label,
  color = 'brand-color-2-500',
  activeBold = false,
  icon,
  iconCircle = false,
  fixedColor = false,
  index,
  active = false,
  onChange,
  style,
  ...rest
}: TabPaneProps) {
  const { colors } = useTheme();
  const lineColor = colors[active || fixedColor ? color : 'primary-1-200'];
  const plainLabelColor = active ? color : 'primary-1-400';
  const labelColor = activeBold ? 'secondary-17' : plainLabelColor;
  const plainIconColor = fixedColor ? color : labelColor;
  const iconColor = iconCircle ? 'secondary-17' : plainIconColor;

  return (
    <Pressable
      role="tab"
      aria-selected={active}
      {...rest}
      style={({ pressed }) => [stylesBase.tab, { borderBottomColor: lineColor }, pressed && stylesBase.pressed, style]}
      onPress={() => index !== undefined && onChange?.(index)}
    >
      {icon && (
        <View style={iconCircle && [stylesBase.circle, { backgroundColor: lineColor }]}>
          <Icon name={icon} size={16} color={iconColor} />
        </View>
      )}
      {textWrap(
        <Typography
          kind={labelColor}
          strong={activeBold && active}
          align="center"
          numberOfLines={2}
          style={stylesBase.label}
        >
          {text}
        </Typography>,
        { active, index },
      )}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 4,
  },
  pressed: { opacity: 0.6 },
  circle: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
