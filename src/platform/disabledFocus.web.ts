import { useLayoutEffect } from 'react';

/**
 * Keeps the keyboard focus on a button that becomes disabled, such as "Save" after saving. The browser would move it to
 * the page. Until the focus leaves, the button is only `aria-disabled` and ignores presses. It needs a constant
 * `tabIndex`.
 */
export function useKeepFocusWhenDisabled(disabled: boolean | null | undefined) {
  useLayoutEffect(() => {
    const button = document.activeElement;
    if (!disabled || !(button instanceof HTMLButtonElement) || !button.disabled) return;
    button.disabled = false;
    const disable = () => {
      button.disabled = button.ariaDisabled === 'true';
    };
    button.addEventListener('blur', disable, { once: true });
  }, [disabled]);
}
