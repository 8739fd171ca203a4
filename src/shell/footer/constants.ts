export const FOOTER_ICON_PADDING = 10;
export const FOOTER_ICON_AMOUNT = 3;
export const LAYOUT_PADDINGS = 16;

/** The two colours of icons that are drawn in theme colours. */
export const EIconsColors = { PRIMARY: 'primary-1-200', SECONDARY: 'primary-1-300' } as const;
