import { Platform } from 'react-native';

const isWeb = Platform.OS === 'web';

export function setPageLanguage(language: string) {
  if (isWeb) document.documentElement.lang = language;
}

/** Element for each text of a `Trans`, so that React can update it after the browser has translated the page. */
export const textElement = isWeb ? 'span' : '';
