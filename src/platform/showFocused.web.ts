/** Scrolls to a focused button that is half out of sight; a browser doesn't. Under a finger it has to stay in place. */
export function showFocused({ target }: { target: unknown }) {
  if (target instanceof HTMLElement && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }
}
