import { useLayoutEffect } from 'react';

/**
 * Keeps the keyboard's focus on a button that becomes disabled, such as "Save" once all is saved: the browser would
 * drop it to the page. Until the player moves on, the button is `aria-disabled` alone, and takes no presses. It needs a
 * `tabIndex` that doesn't change.
 */
export function useDisabledFocus(disabled: boolean | null | undefined) {
  useLayoutEffect(() => {
    const button = document.activeElement;
    if (!disabled || !(button instanceof HTMLButtonElement) || !button.disabled) return;
    button.disabled = false;
    const leave = () => {
      button.disabled = button.ariaDisabled === 'true';
    };
    button.addEventListener('blur', leave, { once: true });
  }, [disabled]);
}
