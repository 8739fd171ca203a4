import { createContext } from 'react';

/** Whether hints are hidden, since they would cover an open submenu. */
export const HintsHiddenContext = createContext(false);
