/*
 * Renders text in the colour and size that the surrounding button's context calls for.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';
import { useButtonContent } from './ButtonContext';

export interface ButtonTextProps {
  children?: ReactNode;
  style?: TypographyProps['style'];
}

/** The button's label. */
export function ButtonText({ children, style }: ButtonTextProps) {
  const { color, textSize } = useButtonContent();
  return (
    <Typography kind={color} size={textSize} strong align="center" style={[stylesBase.text, style]}>
      {children}
    </Typography>
  );
}

/**
 * Lets a long label shrink to the space left in the button's row.
 */
const stylesBase = StyleSheet.create({ text: { flexShrink: 1 } });
