import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Typography } from '@/ui/typography';

/** The label of a checkbox, radio button or toggler. Strings get the default text style. */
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
