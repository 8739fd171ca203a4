import { useContext } from 'react';
import { useErrorDescription } from '@/ui/labelled-field';
import { SelectModalContext } from './SelectModalContext';

/** Returns the text and the props of a select's field. */
export function useSelectField() {
  const { field, selectedValue, placeholder, accessibilityLabel, isOpen, setArrowUp, openDropdown } =
    useContext(SelectModalContext);
  const description = useErrorDescription();
  const text = selectedValue || placeholder || '';
  return {
    text,
    pressable: {
      ref: field,
      role: 'combobox',
      'aria-expanded': isOpen,
      accessibilityLabel: accessibilityLabel ? `${accessibilityLabel}: ${text}` : text,
      hitSlop: 2,
      ...description,
      onPressIn: () => setArrowUp(true),
      // Also called when the press becomes a scroll gesture.
      onPressOut: () => setArrowUp(false),
      onPress: () => {
        field.current?.measure((_x, _y, width, _height, left, top) => openDropdown(left, top, width));
      },
    },
  } as const;
}
