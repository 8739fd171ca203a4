import { Platform } from 'react-native';

const isWeb = Platform.OS === 'web';

/** Sets the page's language, by which screen readers choose a voice and the browser its hyphenation. */
export function setPageLanguage(language: string) {
  if (isWeb) document.documentElement.lang = language;
}

/**
 * Element for each text of a `Trans`, so that the browser can translate the page: see `isolateTexts` of
 * `ui/typography`. None on phones.
 */
export const textElement = isWeb ? 'span' : '';
