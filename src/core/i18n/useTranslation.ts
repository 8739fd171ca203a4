import i18n, { type TFunction } from 'i18next';
import { useSyncExternalStore } from 'react';

const asWritten = ((text: string) => text) as TFunction;

/** Each language has its own record and function, so that whatever was drawn by the last ones is drawn anew. */
const read = () => ({ i18n, t: i18n.isInitialized ? i18n.t.bind(i18n) : asWritten });
let words = read();
i18n.on('initialized languageChanged', () => {
  words = read();
});

function subscribe(onChange: () => void) {
  i18n.on('languageChanged', onChange);
  return () => i18n.off('languageChanged', onChange);
}

/** Looks texts up in the player's language. */
export const useTranslation = () => useSyncExternalStore(subscribe, () => words);
