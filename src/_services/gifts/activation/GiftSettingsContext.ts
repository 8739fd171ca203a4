import { createContext, type ReactNode } from 'react';

/** What a screen wants of the gift tiles in it. */
export interface GiftSettings {
  /** The tiles stand in a window: what they open goes in front of it. */
  isChildWindow: boolean;
  /** Runs before a tile opens something else, so that the window around it can go. */
  additionalAction?: () => void;
  /** Stands in the place of the tile's own button. */
  customActivateButton?: ReactNode;
}

export const GiftSettingsContext = createContext<GiftSettings>({ isChildWindow: false });
