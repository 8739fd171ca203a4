import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Motion, useReducedMotion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { ControlLabel } from './ControlLabel';

export interface TogglerProps {
  isCheck?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  label?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const off = { track: { opacity: 0 }, thumb: { translateX: 0 } };
const on = { track: { opacity: 1 }, thumb: { translateX: 20 } };

export function Toggler({
  isCheck = false,
  onChange,
  disabled = false,
  label,
  labelStyle,
  accessibilityLabel = typeof label === 'string' ? label : undefined,
  style,
}: TogglerProps) {
  const themed = useStylesTheme(getStylesTheme);
  // The animation starts at the initial state, so that nothing moves on mount.
  const [initialCheck] = useState(isCheck);
  const [from, to] = initialCheck ? [on, off] : [off, on];
  // Not 0 ms: a browser always shows the end of an animation without duration.
  const motion = { duration: useReducedMotion() ? 1 : 160, forward: isCheck !== initialCheck };
  return (
    <Pressable
      role="switch"
      aria-checked={isCheck}
      accessibilityLabel={accessibilityLabel}
      hitSlop={7}
      disabled={disabled}
      onPress={() => onChange?.(!isCheck)}
      style={[stylesBase.row, disabled && stylesBase.disabled, style]}
    >
      <View style={[stylesBase.track, themed.off]}>
        <Motion {...motion} from={from.track} to={to.track} style={[stylesBase.fill, themed.on]} />
        <Motion {...motion} from={from.thumb} to={to.thumb} style={[stylesBase.thumb, themed.thumb]} />
      </View>
      <ControlLabel style={labelStyle}>{label}</ControlLabel>
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  disabled: { opacity: 0.5 },
  track: { width: 50, height: 30, borderRadius: 15, justifyContent: 'center', paddingHorizontal: 2.5 },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 15 },
  thumb: { width: 25, height: 25, borderRadius: 12.5 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  off: { backgroundColor: colors['primary-1-200'] },
  on: { backgroundColor: colors['brand-color-2-500'] },
  thumb: { backgroundColor: colors['secondary-17'] },
});
