import { createContext } from 'react';

/** What an option needs of its box. */
export const SelectBoxContext = createContext<{ value?: string; choose: (value: string) => void }>({
  choose: () => {},
});
