import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';

/** What a toast says. The shade around the letters keeps them readable on the lightest toast. */
export function AlertText({ style, ...rest }: TypographyProps) {
  return <Typography kind="primary-1-600" {...rest} style={[stylesBase.text, style]} />;
}

const stylesBase = StyleSheet.create({
  text: {
    fontWeight: '500',
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
