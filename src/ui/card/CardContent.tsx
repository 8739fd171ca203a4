import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Typography } from '@/ui/typography';

export interface CardContentProps extends ViewProps {
  ref?: Ref<View>;
  title?: string;
  text?: ReactNode;
}

/** Length of the longest title that is shown at full size, in letters. */
const FULL_SIZE_WIDTH = 18;

export function CardContent({ title, text, style, ...rest }: CardContentProps) {
  return (
    <View {...rest} style={[stylesBase.content, style]}>
      {!!title && (
        // A long title needs two lines, which would overlap the picture at full size.
        <Typography
          kind="primary-1-600"
          size={getTextWidth(title) > FULL_SIZE_WIDTH ? '2xl' : '3xl'}
          align="center"
          promo="card"
        >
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

/** Returns the number of letters in a text. The wider East Asian characters count twice. */
const getTextWidth = (text: string) => [...text].reduce((sum, character) => sum + (character > '\u2e80' ? 2 : 1), 0);

const stylesBase = StyleSheet.create({
  content: { minHeight: 136, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
});
