/*
 * Keeps the selection and open state of a select box. A `value` or `open` prop wins over the
 * stored copy, which is updated all the same. The options are read from the props of the child
 * elements, so labels and indexes follow the children's order.
 */
import { Children, isValidElement, type ReactNode, useState } from 'react';
import type { SelectBoxOptionProps } from './SelectBoxOption';

export interface SelectBoxState {
  /** Value of the selected option. */
  value?: string;
  open?: boolean;
  onChange?: (value: string, index: number) => void;
  onChangeOpen?: (isOpen: boolean) => void;
  /** `SelectBoxOption` elements. */
  children: ReactNode;
}

/** Returns the selected option and whether the dropdown is open. Both are stored here unless the props contain them. */
export function useSelectBox({ value, open, onChange, onChangeOpen, children }: SelectBoxState) {
  const [ownValue, setOwnValue] = useState<string>();
  const [isOwnOpen, setOwnOpen] = useState(false);
  const selected = value ?? ownValue;

  const options = Children.toArray(children)
    .filter((child) => isValidElement<SelectBoxOptionProps>(child))
    .map(({ props }) => props);
  const findIndex = (target?: string) => options.findIndex((option) => option.value === target);
  // It is -1 if no option matches, which leaves the label undefined.
  const index = findIndex(selected);

  const changeOpen = (isOpen: boolean) => {
    setOwnOpen(isOpen);
    onChangeOpen?.(isOpen);
  };
  const selectOption = (next: string) => {
    changeOpen(false);
    // Selecting the current option again closes the dropdown without calling `onChange`.
    if (next === selected) return;
    setOwnValue(next);
    onChange?.(next, findIndex(next));
  };
  return {
    open: open ?? isOwnOpen,
    changeOpen,
    activeOption: { value: selected, index, label: options[index]?.label },
    contextSelect: { value: selected, select: selectOption },
  };
}
