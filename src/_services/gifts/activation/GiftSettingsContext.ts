import { createContext, type ReactNode } from 'react';

/** Options for all gift tiles of a screen. */
export interface GiftSettings {
  /** Whether the tiles are in a modal. */
  isChildWindow: boolean;
  /** Called before a tile opens a modal or page. */
  additionalAction?: () => void;
  customActivateButton?: ReactNode;
}

export const GiftSettingsContext = createContext<GiftSettings>({ isChildWindow: false });
