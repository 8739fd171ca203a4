import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Typography } from '@/ui/typography';

/** The label beside a choice control. A plain text is drawn in the controls' own look. */
export function ControlLabel({ style, children }: { style?: StyleProp<TextStyle>; children?: ReactNode }) {
  if (!children) return null;
  if (typeof children !== 'string') return <View style={stylesBase.label}>{children}</View>;
  return (
    <Typography kind="primary-1-400" style={[stylesBase.label, style]}>
      {children}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({ label: { flexShrink: 1 } });
