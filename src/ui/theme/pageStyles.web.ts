import { useInsertionEffect } from 'react';
import type { Theme } from './types';

/** Every text of its own has this mark, and what is pressed within it can't do without its line. */
const IN_TEXT = '[dir="auto"] *';

/** What is pressed, but for a link within a text, which has its neighbours too near. */
const TARGETS = `:is(${[
  ...['button', 'link', 'combobox', 'checkbox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]`),
  // The frame of a field.
  ':has(> input, > textarea)',
]}):not(${IN_TEXT})`;

/** Their ring lies inside them: a card in a row or an option of a list would have it cut off. */
const CUT_AT_EDGES = ['button', 'link', 'radio', 'option', 'menuitem', 'tab'].map((role) => `[role="${role}"]`);

/** What a browser's page needs beside the elements' own styles: keyboard focus, press feedback, large targets. */
export function usePageStyles({ colors }: Theme) {
  useInsertionEffect(() => {
    const element = document.createElement('style');
    element.textContent = `
      html { color-scheme: dark; -webkit-tap-highlight-color: transparent; }
      body { background: ${colors['secondary-1']}; }
      :focus-visible { outline: 2px solid ${colors['secondary-3']}; outline-offset: 2px; }
      :is(${CUT_AT_EDGES}):focus-visible { outline-color: ${colors['brand-color-3-500']}; outline-offset: -2px; }
      main:focus-visible, input:focus-visible, textarea:focus-visible { outline: none; }
      [role="link"]:active { opacity: 0.6; }
      /* Lies under the content of a small target and widens it, as hitSlop does on a phone. */
      ${TARGETS}::before {
        content: ""; position: absolute; z-index: -1; top: 50%; left: 50%; transform: translate(-50%, -50%);
        width: 100%; height: 100%; min-width: 44px; min-height: 44px;
      }
      /* A link within a text is as high as its letters: this reaches over the line, and moves nothing. In the label of a
         checkbox a finger between two links means the box. */
      :is([role="link"], [role="button"]):is(${IN_TEXT}):not([role="checkbox"] *) { padding-block: 0.4em; margin-block: -0.4em; }
      /* Otherwise a scroll area that ends in a target would scroll to where that reaches. */
      ${TARGETS} { contain: layout; }
      @media (prefers-reduced-motion: no-preference) {
        [role="button"] { transition: transform 0.12s, opacity 0.12s, background-color 0.12s, border-color 0.12s; }
      }`;
    document.head.append(element);
    return () => element.remove();
  }, [colors]);
}
