import { Platform } from 'react-native';

// Screen readers of browsers ignore `aria-selected` on a button.
const isWeb = Platform.OS === 'web';

/** Accessibility props of a toggle button, such as a day of a calendar. */
export const ariaPressed = (isPressed: boolean) =>
  isWeb ? { 'aria-pressed': isPressed } : { 'aria-selected': isPressed };

/** Accessibility props of a button that opens one of several pages, slides or entries. */
export const ariaCurrent = (isCurrent: boolean) =>
  isWeb ? { 'aria-current': isCurrent || undefined } : { 'aria-selected': isCurrent };
