import { useContext, useRef } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import type { View } from 'react-native';
import { ScrollContext } from '@/ui/scroll/ScrollContext';

/** Keeps refs to the fields' rows, to scroll to them. On phones, focusing a field scrolls only to text fields. */
export function useFieldRows<Values extends FieldValues>({ setFocus }: UseFormReturn<Values>) {
  const rows = useRef(new Map<string, View | null>());
  const { scrollToElement } = useContext(ScrollContext);
  return {
    /** Returns the ref callback for the row of a field. */
    createScrollTarget: (name: FieldPath<Values>) => (row: View | null) => {
      rows.current.set(name, row);
    },
    /** Scrolls to the field and focuses it. */
    showField: (name?: FieldPath<Values>) => {
      if (!name) return;
      scrollToElement(rows.current.get(name));
      setFocus(name);
    },
  };
}
