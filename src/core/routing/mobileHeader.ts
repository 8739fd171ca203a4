import { createContext } from 'react';

/** The target of the header's back button, and the title beside it. */
export interface BackRecord {
  to: string;
  title: string;
}

interface AppContextValue {
  mobileHeader: {
    back: BackRecord | null;
    setBack: (back: BackRecord | null) => void;
  };
}

export const Context = createContext<AppContextValue>({ mobileHeader: { back: null, setBack: () => {} } });
