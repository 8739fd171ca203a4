import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';

export const iconSizes = { size_xs: 12, size_s: 16, size_m: 20, size_l: 28 };

const boxSizes = { xs: 16, s: 24, m: 32, l: 40 };

export interface IconBoxProps extends ViewProps {
  ref?: Ref<View>;
  icon: IconName;
  size?: keyof typeof boxSizes;
  /** Width and height of the box. */
  sizeWrap?: number;
  sizeIcon?: number;
  /** Makes the box a disc. */
  radial?: boolean;
  kind?: keyof Styles;
  pressed?: boolean;
  disabled?: boolean;
}

/** An icon on a coloured background. */
export function IconBox({
  icon,
  size = 'm',
  sizeWrap = boxSizes[size],
  sizeIcon = iconSizes[`size_${size}`],
  radial = false,
  kind = 'primary_dark',
  pressed = false,
  disabled = false,
  style,
  ...rest
}: IconBoxProps) {
  const themed = useStylesTheme(getStylesTheme)[kind];
  return (
    <View
      {...rest}
      style={[
        stylesBase.box,
        { width: sizeWrap, height: sizeWrap },
        radial && { borderRadius: boxSizes[size] / 2 },
        themed.base,
        pressed && themed.pressed,
        disabled && themed.disabled,
        style,
      ]}
    >
      <Icon name={icon} size={sizeIcon} color={kind === 'light' ? 'primary-1-300' : 'secondary-17'} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 2 },
});

type Styles = ReturnType<typeof getStylesTheme>;

const getStylesTheme = ({ colors, shadows }: Theme) => {
  const createBackgrounds = (base: string, pressed: string, disabled: string) => ({
    base: { backgroundColor: base } as ViewStyle,
    pressed: { backgroundColor: pressed } as ViewStyle,
    disabled: { backgroundColor: disabled } as ViewStyle,
  });
  const brand = createBackgrounds(
    colors['brand-color-2-500'],
    colors['brand-color-2-600'],
    colors['brand-color-2-300'],
  );
  return {
    primary: brand,
    primary_dark: brand,
    dark_primary: createBackgrounds(colors['secondary-15'], colors['brand-color-2-500'], colors['primary-1-200']),
    dark_icon_light: createBackgrounds(colors['primary-1-200'], colors['primary-1-300'], colors['primary-1-100']),
    light: {
      base: { backgroundColor: colors['secondary-17'], ...shadows['shadow-1'] },
      pressed: { backgroundColor: colors['secondary-17'], ...shadows['shadow-2'] },
      disabled: { backgroundColor: colors['secondary-17'] },
    },
    error: {
      base: { backgroundColor: colors['error-500'] },
      pressed: { backgroundColor: colors['error-600'] },
      disabled: { backgroundColor: colors['error-500'], opacity: 0.5 },
    },
    info: createBackgrounds(colors['brand-color-3-500'], colors['brand-color-3-600'], colors['brand-color-3-300']),
  };
};
