/**
 * Focus handler that scrolls a button fully into view. Only for keyboard focus: a tapped button has to stay in place.
 */
export function scrollToFocused({ target }: { target: unknown }) {
  if (target instanceof HTMLElement && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }
}
