import { createContext, type ReactNode } from 'react';

/** How large the phone's setting may make a text; without it, as large as it says. */
export const GrowthContext = createContext<number | undefined>(undefined);

/** As far as phones themselves went for long; since Android 14 they double the size. */
const MOST = 1.3;

/** Around what can't grow along with its texts, such as a card, a banner or a table's column. */
export const FixedRoom = ({ children }: { children: ReactNode }) => (
  <GrowthContext value={MOST}>{children}</GrowthContext>
);
