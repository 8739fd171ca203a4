import { createContext } from 'react';

/** Whether a submenu is open. Hints are hidden then, since they would cover it. */
export const SubmenuOpenContext = createContext(false);
