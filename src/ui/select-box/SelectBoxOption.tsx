import { type ReactNode, use } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SelectBoxContext } from './SelectBoxContext';

export interface SelectBoxOptionProps {
  value: string;
  /** What the closed box shows of it, unless that draws its own. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  renderOptions: (isChosen: boolean) => ReactNode;
}

export function SelectBoxOption({ value, style, renderOptions }: SelectBoxOptionProps) {
  const box = use(SelectBoxContext);
  const isChosen = box.value === value;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={({ pressed }) => [stylesBase.option, pressed && stylesBase.pressed, style]}
      onPress={() => box.choose(value)}
    >
      {renderOptions(isChosen)}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  option: { minHeight: 36, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
