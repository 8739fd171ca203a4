/** Screen readers of browsers ignore `aria-selected` on a button. */
export const pressedState = (isPressed: boolean) => ({ 'aria-pressed': isPressed });

export const currentState = (isCurrent: boolean) => ({ 'aria-current': isCurrent || undefined });
