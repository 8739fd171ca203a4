import { createContext, type RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface SelectOption {
  value: string;
  label: string;
}

export type SelectKind = 'success' | 'error';

export const FIELD_HEIGHT = 40;
export const ROW_HEIGHT = 24;

export interface SelectModalState {
  field: RefObject<View | null>;
  options: SelectOption[];
  /** Label of the selected option, not its `value`. Empty if none is selected. */
  selectedValue: string;
  /** Index of the selected option, or 0. */
  selectedIndex: number;
  placeholder?: string;
  accessibilityLabel?: string;
  kind?: SelectKind;
  disabled: boolean;
  isOpen: boolean;
  opensAbove: boolean;
  arrowUp: boolean;
  pressableHeight: number;
  pressableStyle?: StyleProp<ViewStyle>;
  dropdownHeight: number;
  setArrowUp: (isUp: boolean) => void;
  /** Opens the dropdown at the field's current position and width in the window. */
  openDropdown: (x: number, y: number, width: number) => void;
  closeDropdown: () => void;
  handleChange: (label: string, index: number) => void;
}

const noop = () => {};

export const SelectModalContext = createContext<SelectModalState>({
  field: { current: null },
  options: [],
  selectedValue: '',
  selectedIndex: 0,
  disabled: false,
  isOpen: false,
  opensAbove: false,
  arrowUp: false,
  pressableHeight: FIELD_HEIGHT,
  dropdownHeight: 0,
  setArrowUp: noop,
  openDropdown: noop,
  closeDropdown: noop,
  handleChange: noop,
});
