import { createContext, type RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface SelectOption {
  value: string;
  label: string;
}

export type SelectKind = 'success' | 'error';

export const PRESSABLE_HEIGHT = 40;
export const ROW_HEIGHT = 24;

/** What the select gives its field and its list, which callers may replace by their own. */
export interface SelectModalState {
  /** The panel is as wide as this, and follows it. */
  field: RefObject<View | null>;
  options: SelectOption[];
  /** The chosen option's label; empty while there is none. */
  selectedValue: string;
  /** Where that option stands in the list. */
  selectedIndex: number;
  placeholder?: string;
  accessibilityLabel?: string;
  kind?: SelectKind;
  disabled: boolean;
  isOpen: boolean;
  /** The panel found no room under the field. */
  opensAbove: boolean;
  arrowUp: boolean;
  pressableHeight: number;
  pressableStyle?: StyleProp<ViewStyle>;
  dropdownHeight: number;
  setArrowUp: (isUp: boolean) => void;
  /** Takes the field's place and width in the window. */
  openDropdown: (x: number, y: number, width: number) => void;
  closeDropdown: () => void;
  handleChange: (label: string, index: number) => void;
}

const nothing = () => {};

export const SelectModalContext = createContext<SelectModalState>({
  field: { current: null },
  options: [],
  selectedValue: '',
  selectedIndex: 0,
  disabled: false,
  isOpen: false,
  opensAbove: false,
  arrowUp: false,
  pressableHeight: PRESSABLE_HEIGHT,
  dropdownHeight: 0,
  setArrowUp: nothing,
  openDropdown: nothing,
  closeDropdown: nothing,
  handleChange: nothing,
});
