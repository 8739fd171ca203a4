import { StyleSheet } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Renders only the blur of a text, which can't be read. */
export function BlurredPlaceholder({ text }: { text?: string }) {
  const { blur } = useStylesTheme(getStylesTheme);
  return (
    <Typography aria-hidden numberOfLines={1} style={[stylesBase.text, blur]}>
      {text}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({ text: { flex: 1, paddingVertical: 10, color: 'transparent' } });

// One object: React Native for Web combines the three properties into `text-shadow`.
const getStylesTheme = ({ colors }: Theme) => ({
  blur: {
    textShadowColor: colors['blur-text-shadow-color'],
    textShadowRadius: 10,
    textShadowOffset: { width: 0, height: 0 },
  },
});
