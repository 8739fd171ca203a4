import { useInsertionEffect } from 'react';
import type { Theme } from './types';

/** Elements inside a text. React Native for Web sets `dir` on every outermost text. */
const IN_TEXT = '[dir="auto"] *';

/** Pressable elements, except links inside a text, whose neighbours are too close for a larger touch area. */
const TARGETS = `:is(${[
  // "presentation" is the row of a checkbox and its label.
  ...['button', 'link', 'combobox', 'checkbox', 'presentation', 'radio', 'switch', 'tab'].map(
    (role) => `[role="${role}"]`,
  ),
  // Frames of text fields.
  ':has(> input, > textarea)',
].join()}):not(${IN_TEXT})`;

/** Roles whose focus ring is drawn inside the element, since scroll areas and lists would clip it. */
const INNER_FOCUS_RING = ['button', 'link', 'radio', 'option', 'tab'].map((role) => `[role="${role}"]`).join();

/** Global styles for browsers: focus rings, press feedback and larger touch areas. */
export function usePageStyles({ colors }: Theme) {
  useInsertionEffect(() => {
    const element = document.createElement('style');
    element.textContent = `
      html { color-scheme: dark; -webkit-tap-highlight-color: transparent; }
      body { background: ${colors['secondary-1']}; }
      :focus-visible { outline: 2px solid ${colors['secondary-3']}; outline-offset: 2px; }
      :is(${INNER_FOCUS_RING}):focus-visible { outline-color: ${colors['brand-color-3-500']}; outline-offset: -2px; }
      /* No ring around a whole page or form, nor inside a text field, whose frame shows the focus. */
      :is(main, [role="group"][tabindex="-1"], input, textarea):focus-visible { outline: none; }
      /* iPhones zoom into the page when a field with smaller text is tapped, and stay there. */
      @supports (-webkit-touch-callout: none) { input, textarea { font-size: 16px !important; } }
      [role="link"]:active { opacity: 0.6; }
      /* Chrome gives a wide touch to the nearest element that reacts to presses. Without a style of its own, the box of a
         checkbox would lose it to a link in the label. */
      [role="checkbox"]:active { cursor: pointer; }
      /* Extends small touch areas, like hitSlop on a phone. */
      ${TARGETS}::before {
        content: ""; position: absolute; z-index: -1; top: 50%; left: 50%; transform: translate(-50%, -50%);
        width: 100%; height: 100%; min-width: 44px; min-height: 44px;
      }
      /* Extends links inside a text to the line height without changing the layout. Not in the labels of checkboxes,
         where a tap between two links should toggle the checkbox. */
      :is([role="link"], [role="button"]):is(${IN_TEXT}):not([role="presentation"] *) { padding-block: 0.4em; margin-block: -0.4em; }
      /* Keeps the extended touch areas from enlarging the content of scroll areas. */
      ${TARGETS} { contain: layout; }
      @media (prefers-reduced-motion: no-preference) {
        [role="button"] { transition: transform 0.12s, opacity 0.12s, background-color 0.12s, border-color 0.12s; }
      }`;
    document.head.append(element);
    return () => element.remove();
  }, [colors]);
}
