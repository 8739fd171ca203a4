import { isValidElement, type ReactElement, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { isLongTitle } from './titleLength';

export interface CardMediaPrizeProps extends ViewProps {
  ref?: Ref<View>;
  title?: ReactNode;
  /** Strings are shown as large text, elements are rendered as they are. */
  subtitle?: ReactNode;
  text?: ReactElement;
  /** A countdown. */
  count?: ReactNode;
}

/** A promotion's prize, over the lower part of its picture. */
export function CardMediaPrize({ title, subtitle, text, count, style, ...rest }: CardMediaPrizeProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.prize, style]}>
      <View style={[stylesBase.backdrop, themed.backdrop]} />
      {title && (
        <Typography size="sm" align="center" style={stylesBase.title}>
          {title}
        </Typography>
      )}
      {isValidElement(subtitle)
        ? subtitle
        : subtitle && (
            // A prize in words, such as "A weekend in Lisbon", would cover the picture and header at full size.
            <Typography
              size={isLongTitle(String(subtitle)) ? 'xl' : '3xl'}
              kind="primary-1-600"
              promo="banner"
              align="center"
              numberOfLines={3}
            >
              {subtitle}
            </Typography>
          )}
      {text && <View>{text}</View>}
      {count}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  prize: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
  },
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.8 },
  title: { marginBottom: 8 },
});

const getStylesTheme = ({ colors }: Theme) => ({ backdrop: { backgroundColor: colors['secondary-5'] } });
