import { type ReactNode, useContext } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SelectBoxContext } from './SelectBoxContext';

export interface SelectBoxOptionProps {
  value: string;
  /** Read by `SelectBox`, which shows it while it is closed and this option is selected. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Renders the option's content. */
  renderOptions: (isSelected: boolean) => ReactNode;
}

/** An option in the dropdown of a `SelectBox`. */
export function SelectBoxOption({ value, style, renderOptions }: SelectBoxOptionProps) {
  const selectBox = useContext(SelectBoxContext);
  const isSelected = selectBox.value === value;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={({ pressed }) => [stylesBase.option, pressed && stylesBase.pressed, style]}
      onPress={() => selectBox.select(value)}
    >
      {renderOptions(isSelected)}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  option: { minHeight: 36, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
