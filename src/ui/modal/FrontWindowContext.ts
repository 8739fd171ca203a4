import { createContext } from 'react';

/** False in a window that waits behind another one: it leaves the back button and the keyboard alone. */
export const FrontWindowContext = createContext(true);
