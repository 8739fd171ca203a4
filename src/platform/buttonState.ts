/** Accessibility props of a toggle button, such as a day of a calendar. */
export const ariaPressed = (isPressed: boolean) => ({ 'aria-selected': isPressed });

/** Accessibility props of a button that opens one of several pages, slides or entries. */
export const ariaCurrent = (isCurrent: boolean) => ({ 'aria-selected': isCurrent });
