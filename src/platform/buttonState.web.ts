/** Screen readers of browsers ignore `aria-selected` on a button. */
export const getPressedProps = (isPressed: boolean) => ({ 'aria-pressed': isPressed });

export const getCurrentProps = (isCurrent: boolean) => ({ 'aria-current': isCurrent || undefined });
