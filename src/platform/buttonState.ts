/** Accessibility props of a toggle button, such as a day of a calendar. */
export const getPressedProps = (isPressed: boolean) => ({ 'aria-selected': isPressed });

/** Accessibility props of a button that opens one of several pages, slides or entries. */
export const getCurrentProps = (isCurrent: boolean) => ({ 'aria-selected': isCurrent });
