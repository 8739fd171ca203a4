/** Props of a button that is on or off, such as a day of a calendar. */
export const pressedState = (isPressed: boolean) => ({ 'aria-selected': isPressed });

/** Props of a button for one of several pages, slides or entries of which one is open. */
export const currentState = (isCurrent: boolean) => ({ 'aria-selected': isCurrent });
