import i18n, { type TFunction } from 'i18next';
import { useSyncExternalStore } from 'react';

const untranslated = ((text: string) => text) as TFunction;

/** Creates a new object and function for each language, so that components render again. */
const read = () => ({ i18n, t: i18n.isInitialized ? i18n.t.bind(i18n) : untranslated });
let translation = read();
i18n.on('initialized languageChanged', () => {
  translation = read();
});

function subscribe(onChange: () => void) {
  i18n.on('languageChanged', onChange);
  return () => i18n.off('languageChanged', onChange);
}

/** Returns `t`, which translates a text into the current language. */
export const useTranslation = () => useSyncExternalStore(subscribe, () => translation);

/**
 * Calls a function that translates by itself (`i18n.t`), such as the title of a menu item. Without this hook, the React
 * Compiler would keep the function's first result in all languages.
 */
export function useTranslated<Value>(read: () => Value) {
  'use no memo';
  useTranslation();
  return read();
}
