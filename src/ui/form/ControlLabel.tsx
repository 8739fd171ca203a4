import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Typography } from '@/ui/typography';

interface ControlLabelProps {
  id?: string;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** The label of a checkbox, radio button or toggler. Strings get the default text style. */
export function ControlLabel({ id, style, children }: ControlLabelProps) {
  if (!children) return null;
  if (typeof children !== 'string') {
    return (
      <View id={id} style={stylesBase.label}>
        {children}
      </View>
    );
  }
  return (
    <Typography id={id} kind="primary-1-400" style={[stylesBase.label, style]}>
      {children}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({ label: { flexShrink: 1 } });
