import { useContext } from 'react';
import { useErrorDescription } from '@/ui/labelled-field';
import { SelectModalContext } from './SelectModalContext';

/** Returns the text of a select's field, and the props of its `Pressable`. */
export function useSelectField() {
  const { field, selectedValue, placeholder, accessibilityLabel, isOpen, setArrowUp, openDropdown } =
    useContext(SelectModalContext);
  const errorDescription = useErrorDescription();
  const text = selectedValue || placeholder || '';
  return {
    text,
    pressable: {
      ref: field,
      role: 'combobox',
      'aria-expanded': isOpen,
      accessibilityLabel: accessibilityLabel ? `${accessibilityLabel}: ${text}` : text,
      hitSlop: 2,
      ...errorDescription,
      onPressIn: () => setArrowUp(true),
      // Unlike `onPress`, this is also called if the touch scrolls the page.
      onPressOut: () => setArrowUp(false),
      onPress: () => {
        field.current?.measure((_x, _y, width, _height, left, top) => openDropdown(left, top, width));
      },
    },
  } as const;
}
