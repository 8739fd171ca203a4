import { createContext } from 'react';

/** The selected value, and a function to select another one. */
export const SelectBoxContext = createContext<{ value?: string; select: (value: string) => void }>({
  select: () => {},
});
