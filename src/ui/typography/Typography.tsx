import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import { fontFamily } from './fontFamily';
import { MaxTextScaleContext } from './LimitTextScale';
import { PressableLine } from './PressableLine';
import { PressableText } from './PressableText';
import { isolateTexts } from './translation';
import { type TypeSize, typeScale } from './typeScale';

export interface TypographyProps extends TextProps {
  ref?: Ref<Text>;
  kind?: ColorToken;
  size?: TypeSize;
  strong?: boolean;
  align?: 'left' | 'center' | 'right';
  transforms?: 'uppercase' | 'capitalize';
  /** Line height of another text size. */
  lineHeight?: TypeSize;
  /** Uses the promotional font of card or banner titles. */
  promo?: 'card' | 'banner';
  underline?: boolean;
  /** Uses the surrounding text's colour, even one set by `style`, instead of `kind`. */
  inheritColor?: boolean;
  children?: ReactNode;
}

interface TextContextValue {
  kind: ColorToken;
  size: TypeSize;
  lineHeight: TypeSize;
  promo?: TypographyProps['promo'];
}

const defaultValue: TextContextValue = { kind: 'primary-1-600', size: 'm', lineHeight: 'm' };
const TextContext = createContext(defaultValue);

/** The app's text component. Nested in another `Typography`, it inherits the props that it doesn't set. */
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
  const { textColors, fonts } = useStylesTheme(getStylesTheme);
  const parent = useContext(TextContext);
  const maxScale = useContext(MaxTextScaleContext);
  const value: TextContextValue = {
    kind: kind ?? parent.kind,
    size: size ?? parent.size,
    lineHeight: lineHeight ?? size ?? parent.lineHeight,
    promo: promo ?? parent.promo,
  };
  const isNested = parent !== defaultValue;
  // Inside another text there is no space for the touch area of a `PressableLine`.
  const PressableElement = isNested ? PressableText : PressableLine;
  const Element = rest.onPress ? PressableElement : Text;
  // Lets React update texts that the browser has translated.
  const content = isolateTexts(children);
  return (
    <Element
      maxFontSizeMultiplier={maxScale}
      {...rest}
      style={[
        fonts[value.promo ?? 'ui'],
        { fontSize: typeScale[value.size].fontSize, lineHeight: typeScale[value.lineHeight].lineHeight },
        (!inheritColor || !isNested) && { color: textColors[value.kind] },
        strong && stylesBase.strong,
        align && { textAlign: align },
        transforms && { textTransform: transforms },
        underline && stylesBase.underline,
        style,
      ]}
    >
      {typeof content === 'string' ? content : <TextContext value={value}>{content}</TextContext>}
    </Element>
  );
}

const stylesBase = StyleSheet.create({
  strong: { fontWeight: '700' },
  underline: { textDecorationLine: 'underline' },
});

const getStylesTheme = ({ textColors, fonts }: Theme) => ({
  textColors,
  fonts: {
    ui: fontFamily(fonts.ui.fontFamily),
    card: fontFamily(fonts.card.fontFamily),
    banner: fontFamily(fonts.banner.fontFamily),
  },
});
