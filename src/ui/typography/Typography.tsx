import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import { type TypeSize, typeScale } from './typeScale';

export interface TypographyProps extends TextProps {
  ref?: Ref<Text>;
  kind?: ColorToken;
  size?: TypeSize;
  strong?: boolean;
  align?: 'left' | 'center' | 'right';
  transforms?: 'uppercase' | 'capitalize';
  /** The step whose line height the text takes instead of its own. */
  lineHeight?: TypeSize;
  /** The promotional type face of card and banner titles. */
  promo?: 'card' | 'banner';
  underline?: boolean;
  /** Takes the colour of the text around it instead of its own `kind`. */
  inheritColor?: boolean;
  children?: ReactNode;
}

export function Typography({
  kind = 'secondary-17',
  size = 'm',
  strong,
  align,
  transforms,
  lineHeight = size,
  promo,
  underline,
  inheritColor,
  style,
  ...rest
}: TypographyProps) {
  const { colors, fonts } = useStylesTheme(getStylesTheme);
  return (
    <Text
      {...rest}
      style={[
        promo ? fonts[promo] : fonts.ui,
        { fontSize: typeScale[size].fontSize, lineHeight: typeScale[lineHeight].lineHeight },
        !inheritColor && { color: colors[kind] },
        strong && stylesBase.strong,
        align && { textAlign: align },
        transforms && { textTransform: transforms },
        underline && stylesBase.underline,
        style,
      ]}
    />
  );
}

const stylesBase = StyleSheet.create({
  strong: { fontWeight: '700' },
  underline: { textDecorationLine: 'underline' },
});

const getStylesTheme = ({ colors, fonts }: Theme) => ({ colors, fonts });
