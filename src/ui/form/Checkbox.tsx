import { type ReactNode, type Ref, useId } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/ui/icon';
import { useErrorDescription } from '@/ui/labelled-field';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useSyncedState } from '@/ui/useSyncedState';
import { ControlLabel } from './ControlLabel';

export interface CheckboxProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  ref?: Ref<View>;
  checked?: boolean;
  invalid?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean, event: GestureResponderEvent) => void;
  /** Renders the label. Replaces the children. */
  render?: (state: { checked: boolean; disabled: boolean }) => ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Checkbox({
  checked: checkedProp = false,
  invalid = false,
  disabled = false,
  onChange,
  render,
  style,
  children,
  ...rest
}: CheckboxProps) {
  const themed = useStylesTheme(getStylesTheme);
  // Changes at once on a press, even if the caller doesn't pass the new state back.
  const [checked, setChecked] = useSyncedState(checkedProp);
  const labelId = useId();
  const control = { role: 'checkbox', 'aria-checked': checked, ...useErrorDescription(), ...rest } as const;
  return (
    <Pressable
      hitSlop={10}
      {...(isBoxOnly ? rowProps : control)}
      disabled={disabled}
      onPress={(event) => {
        setChecked(!checked);
        onChange?.(!checked, event);
      }}
      style={({ pressed }) => [stylesBase.row, pressed && stylesBase.pressed, style]}
    >
      <View
        {...(isBoxOnly && {
          ...control,
          'aria-labelledby': labelId,
          'aria-disabled': disabled,
          tabIndex: disabled ? -1 : 0,
        })}
        style={[
          stylesBase.box,
          themed.box,
          invalid && !checked && themed.invalid,
          checked && themed.checked,
          checked && disabled && themed.disabled,
        ]}
      >
        {checked && <Icon name="checkmark" color="secondary-17" size={15} />}
      </View>
      <ControlLabel id={labelId}>{render ? render({ checked, disabled }) : children}</ControlLabel>
    </Pressable>
  );
}

/**
 * Whether only the box is the checkbox for screen readers, and not the whole row. In browsers they skip links inside a
 * checkbox, such as one to the terms. On phones they find them.
 */
const isBoxOnly = Platform.OS === 'web';
const rowProps = { role: 'presentation', tabIndex: -1 } as const;

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
  box: { width: 24, height: 24, borderRadius: 2, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => {
  const fill = (color: string) => ({ backgroundColor: color, borderColor: color });
  return {
    box: { borderColor: colors['primary-1-300'] },
    invalid: { borderColor: colors['error-500'] },
    checked: fill(colors['brand-color-2-500']),
    disabled: fill(colors['brand-color-2-300']),
  };
};
