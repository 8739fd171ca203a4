import { useContext } from 'react';
import { useErrorDescription } from '@/ui/labelled-field';
import { SelectModalContext } from './SelectModalContext';

/** What makes a pressable the field of a select. */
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
      // A press may become a scroll of the page.
      onPressOut: () => setArrowUp(false),
      onPress: () => {
        field.current?.measure((_x, _y, width, _height, left, top) => openDropdown(left, top, width));
      },
    },
  } as const;
}
