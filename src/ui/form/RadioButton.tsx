import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useErrorDescription } from '@/ui/labelled-field';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { ControlLabel } from './ControlLabel';

export interface RadioButtonProps extends Omit<PressableProps, 'children' | 'style' | 'disabled' | 'onPress'> {
  ref?: Ref<View>;
  checked?: boolean;
  invalid?: boolean;
  disabled?: boolean;
  onChange?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RadioButton({
  checked = false,
  invalid = false,
  disabled = false,
  onChange,
  style,
  children,
  ...rest
}: RadioButtonProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      hitSlop={10}
      {...useErrorDescription()}
      {...rest}
      disabled={disabled}
      onPress={onChange}
      style={({ pressed }) => [stylesBase.row, pressed && stylesBase.pressed, disabled && stylesBase.disabled, style]}
    >
      <View style={[stylesBase.ring, themed.ring, checked && themed.checked, invalid && themed.invalid]}>
        {checked && <View style={[stylesBase.dot, themed.dot]} />}
      </View>
      <ControlLabel>{children}</ControlLabel>
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  ring: { borderColor: colors['primary-1-300'] },
  checked: { borderColor: colors['brand-color-2-500'] },
  invalid: { borderColor: colors['error-500'] },
  dot: { backgroundColor: colors['brand-color-2-500'] },
});
