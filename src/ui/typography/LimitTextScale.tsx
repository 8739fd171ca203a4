import { createContext, type ReactNode } from 'react';

/** Maximum factor by which the phone's text size setting enlarges text. Undefined for no limit. */
export const MaxTextScaleContext = createContext<number | undefined>(undefined);

/** Limit of `LimitTextScale`: the maximum of Android before version 14, which can double the text size. */
export const MAX_TEXT_SCALE = 1.3;

/** Limits the text size in containers that can't grow with their text, such as cards, banners and tables. */
export const LimitTextScale = ({ children }: { children: ReactNode }) => (
  <MaxTextScaleContext value={MAX_TEXT_SCALE}>{children}</MaxTextScaleContext>
);
