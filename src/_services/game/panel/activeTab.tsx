import { createContext, type PropsWithChildren, useMemo, useState } from 'react';

/** Tabs of the game's sidebar. */
export enum EIframeGamePageSearchParams {
  PERSONAL = 'personal',
  TOURNAMENT = 'tournament',
  ACHIEVEMENT = 'achievement',
  CONTEST = 'contest',
  CASHIER = 'cashier',
  EVENT_STREAM = 'eventStream',
  MOBILE_HOME = 'mobileHome',
}

interface ActiveTab {
  activeTab: EIframeGamePageSearchParams;
  setActiveTab: (tab: EIframeGamePageSearchParams) => void;
}

/** The selected tab of the game's sidebar. Empty outside the play page. */
export const ActiveTabContext = createContext<Partial<ActiveTab>>({});

export function WithActiveTabContext({ children }: PropsWithChildren) {
  // Not PERSONAL: a demo selects that tab at its start, and the change opens the sidebar.
  const [activeTab, setActiveTab] = useState(EIframeGamePageSearchParams.TOURNAMENT);
  const value = useMemo(() => ({ activeTab, setActiveTab }), [activeTab]);
  return <ActiveTabContext value={value}>{children}</ActiveTabContext>;
}
