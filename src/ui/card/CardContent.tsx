/*
 * Centres a card's optional title and text in an area of a steady minimum height. Long titles get
 * the smaller of two type sizes.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Typography } from '@/ui/typography';
import { isLongTitle } from './titleLength';

export interface CardContentProps extends ViewProps {
  ref?: Ref<View>;
  title?: string;
  text?: ReactNode;
}

/**
 * `!!` turns an empty string into false, so that no bare string ends up directly inside the
 * `View`.
 */
export function CardContent({ title, text, style, ...rest }: CardContentProps) {
  return (
    <View {...rest} style={[stylesBase.content, style]}>
      {!!title && (
        <Typography kind="primary-1-600" size={isLongTitle(title) ? '2xl' : '3xl'} align="center" promo="card">
          {title}
        </Typography>
      )}
      {!!text && (
        <Typography align="center" numberOfLines={3}>
          {text}
        </Typography>
      )}
    </View>
  );
}

/**
 * The 136 include the padding, which leaves at least 120 for the content.
 */
const stylesBase = StyleSheet.create({
  content: { minHeight: 136, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
});
