/**
 * Layout sizes as plain numbers, which React Native reads as density-independent pixels.
 */
export const DEFAULT_PADDING = 8;
export const HEADER_HEIGHT = 40;
export const TABBAR_HEIGHT_B2B1 = 80;
export const TABBAR_HEIGHT_B2B2 = 72;
