import { createContext } from 'react';

/** Where the header's back arrow leads, and the title beside it. */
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
