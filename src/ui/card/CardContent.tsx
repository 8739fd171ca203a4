import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Typography } from '@/ui/typography';

export interface CardContentProps extends ViewProps {
  ref?: Ref<View>;
  title?: string;
  text?: ReactNode;
}

/** A title and a text under a card's picture. */
export function CardContent({ title, text, style, ...rest }: CardContentProps) {
  return (
    <View {...rest} style={[stylesBase.content, style]}>
      {!!title && (
        // A long one takes two lines, which at full size would reach into the picture.
        <Typography kind="primary-1-600" size={widthOf(title) > 18 ? '2xl' : '3xl'} align="center" promo="card">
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

/** In letters. The signs of East Asia are as wide as two. */
const widthOf = (text: string) => [...text].reduce((sum, sign) => sum + (sign > '\u2e80' ? 2 : 1), 0);

const stylesBase = StyleSheet.create({
  content: { minHeight: 136, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
});
