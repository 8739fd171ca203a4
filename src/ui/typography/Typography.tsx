import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import { GrowthContext } from './FixedRoom';
import { fontFamily } from './fontFamily';
import { PressableLine } from './PressableLine';
import { PressableText } from './PressableText';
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

interface Look {
  kind: ColorToken;
  size: TypeSize;
  lineHeight: TypeSize;
  promo?: TypographyProps['promo'];
}

const defaultLook: Look = { kind: 'primary-1-600', size: 'm', lineHeight: 'm' };
const LookContext = createContext(defaultLook);

/** The one text element. A text within a text takes the look around it, but for what it names itself. */
export function Typography({
  kind,
  size,
  strong,
  align,
  transforms,
  lineHeight,
  promo,
  underline,
  inheritColor,
  style,
  children,
  ...rest
}: TypographyProps) {
  const { letters, fonts } = useStylesTheme(getStylesTheme);
  const around = useContext(LookContext);
  const growth = useContext(GrowthContext);
  const look: Look = {
    kind: kind ?? around.kind,
    size: size ?? around.size,
    lineHeight: lineHeight ?? size ?? around.lineHeight,
    promo: promo ?? around.promo,
  };
  const isInText = around !== defaultLook;
  const Pressable = isInText ? PressableText : PressableLine;
  const Element = rest.onPress ? Pressable : Text;
  return (
    <Element
      maxFontSizeMultiplier={growth}
      {...rest}
      style={[
        fonts[look.promo ?? 'ui'],
        { fontSize: typeScale[look.size].fontSize, lineHeight: typeScale[look.lineHeight].lineHeight },
        (!inheritColor || !isInText) && { color: letters[look.kind] },
        strong && stylesBase.strong,
        align && { textAlign: align },
        transforms && { textTransform: transforms },
        underline && stylesBase.underline,
        style,
      ]}
    >
      {typeof children === 'string' ? children : <LookContext value={look}>{children}</LookContext>}
    </Element>
  );
}

const stylesBase = StyleSheet.create({
  strong: { fontWeight: '700' },
  underline: { textDecorationLine: 'underline' },
});

const getStylesTheme = ({ letters, fonts }: Theme) => ({
  letters,
  fonts: {
    ui: fontFamily(fonts.ui.fontFamily),
    card: fontFamily(fonts.card.fontFamily),
    banner: fontFamily(fonts.banner.fontFamily),
  },
});
