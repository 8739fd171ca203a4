import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';

/** The text of a notification. */
export function AlertText({ style, ...rest }: TypographyProps) {
  return <Typography kind="primary-1-600" {...rest} style={[stylesBase.text, style]} />;
}

const stylesBase = StyleSheet.create({ text: { fontWeight: '500' } });
