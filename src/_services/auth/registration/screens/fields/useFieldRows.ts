import { useContext, useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import type { View } from 'react-native';
import { ScrollContext } from '@/ui/scroll/ScrollContext';

/** Keeps refs to the fields' rows, to scroll to them. */
export function useFieldRows(methods: UseFormReturn<FieldValues>) {
  const rows = useRef(new Map<string, View | null>());
  const { scrollToElement } = useContext(ScrollContext);
  return {
    /** Returns the ref callback for the row of a field. */
    createRowRef: (name: string) => (row: View | null) => {
      rows.current.set(name, row);
    },
    /** Scrolls to the field and focuses it. */
    showField: (name?: string) => {
      if (!name) return;
      scrollToElement(rows.current.get(name));
      methods.setFocus(name);
    },
  };
}
