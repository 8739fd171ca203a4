import { useLayoutEffect } from 'react';

/**
 * Keeps the keyboard focus on a button that becomes disabled, such as "Save" after saving. The button needs a constant
 * `tabIndex`.
 */
export function useKeepFocusWhenDisabled(disabled: boolean | null | undefined) {
  useLayoutEffect(() => {
    const button = document.activeElement;
    if (!disabled || !(button instanceof HTMLButtonElement) || !button.disabled) return;
    // Until the focus leaves, the button is only `aria-disabled` and ignores presses.
    button.disabled = false;
    const disable = () => {
      button.disabled = button.ariaDisabled === 'true';
    };
    button.addEventListener('blur', disable, { once: true });
  }, [disabled]);
}
