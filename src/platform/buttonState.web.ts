/** Screen readers of browsers ignore `aria-selected` on a button. */
export const ariaPressed = (isPressed: boolean) => ({ 'aria-pressed': isPressed });

export const ariaCurrent = (isCurrent: boolean) => ({ 'aria-current': isCurrent || undefined });
