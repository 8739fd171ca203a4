import { StyleSheet } from 'react-native';
import { useColorTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Only the blur of a text that is not to be read. */
export function BlurredPlaceholder({ text }: { text?: string }) {
  const textShadowColor = useColorTheme('blur-text-shadow-color');
  return (
    <Typography aria-hidden numberOfLines={1} style={[stylesBase.text, { textShadowColor }]}>
      {text}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({
  text: {
    flex: 1,
    lineHeight: 40,
    color: 'transparent',
    textShadowRadius: 10,
    textShadowOffset: { width: 0, height: 0 },
  },
});
