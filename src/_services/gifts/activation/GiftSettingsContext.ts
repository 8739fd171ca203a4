import { createContext, type ReactNode } from 'react';

/** Options for all gift tiles of a screen. */
export interface GiftSettings {
  /** Whether the tiles are in a modal. Modals that they open are then shown on top of it. */
  isChildWindow: boolean;
  /** Called before a tile opens a modal or page, for example to close the surrounding modal. */
  additionalAction?: () => void;
  /** Replaces the tile's own button. */
  customActivateButton?: ReactNode;
}

export const GiftSettingsContext = createContext<GiftSettings>({ isChildWindow: false });
