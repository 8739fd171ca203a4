import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Typography } from '@/ui/typography';

export interface ListItemProps {
  ref?: Ref<View>;
  onPress?: () => void;
  withMarker?: boolean;
  style?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const MARKER = '•';

export function ListItem({ ref, onPress, withMarker, style, wrapperStyles, children }: ListItemProps) {
  const row = (
    <View style={[stylesBase.row, wrapperStyles]}>
      {typeof children === 'string' ? <Typography style={stylesBase.text}>{children}</Typography> : children}
    </View>
  );
  const content = withMarker ? (
    <View style={stylesBase.marked}>
      <Typography>{MARKER}</Typography>
      {row}
    </View>
  ) : (
    row
  );
  return onPress ? (
    <ButtonBox
      ref={ref}
      // Adjacent items leave no room for a larger touch area.
      hitSlop={null}
      onPress={onPress}
      style={[stylesBase.target, style]}
    >
      {content}
    </ButtonBox>
  ) : (
    <View ref={ref} style={style}>
      {content}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center' },
  marked: { flexDirection: 'row', gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  text: { flexShrink: 1 },
});
