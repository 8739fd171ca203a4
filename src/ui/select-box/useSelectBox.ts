import { Children, isValidElement, type ReactNode, useState } from 'react';
import type { SelectBoxOptionProps } from './SelectBoxOption';

export interface SelectBoxState {
  /** The chosen option. */
  value?: string;
  open?: boolean;
  onChange?: (value: string, index: number) => void;
  onChangeOpen?: (isOpen: boolean) => void;
  /** The options. */
  children: ReactNode;
}

/** What is chosen, and whether the panel is open. An owner who gives either keeps it; else the box does. */
export function useSelectBox({ value, open, onChange, onChangeOpen, children }: SelectBoxState) {
  const [ownValue, setOwnValue] = useState<string>();
  const [isOwnOpen, setOwnOpen] = useState(false);
  const chosen = value ?? ownValue;

  const options = Children.toArray(children)
    .filter((child) => isValidElement<SelectBoxOptionProps>(child))
    .map(({ props }) => props);
  const find = (wanted?: string) => options.findIndex((option) => option.value === wanted);
  const index = find(chosen);

  const changeOpen = (isOpen: boolean) => {
    setOwnOpen(isOpen);
    onChangeOpen?.(isOpen);
  };
  const choose = (next: string) => {
    changeOpen(false);
    if (next === chosen) return;
    setOwnValue(next);
    onChange?.(next, find(next));
  };
  return {
    open: open ?? isOwnOpen,
    changeOpen,
    activeOption: { value: chosen, index, label: options[index]?.label },
    contextSelect: { value: chosen, choose },
  };
}
