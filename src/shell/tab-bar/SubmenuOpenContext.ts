import { createContext } from 'react';

/** Whether a submenu stands over the page: a hint would lie on its entries. */
export const SubmenuOpenContext = createContext(false);
