import { defineAction } from '@/core/redux/defineAction';

export enum ESystemLangActionTypes {
  UPDATE_SYSTEM_LANG = '@lang/UPDATE_SYSTEM_LANG',
  SET_SYSTEM_LANG = '@lang/SET_SYSTEM_LANG',
  LANGUAGE_CHANGED = '@lang/LANGUAGE_CHANGED',
}

export interface LanguageChange {
  lang: string;
  /** Load the gifts again and forget the games lists afterwards. */
  updateExternalData?: boolean;
  /** Where to go, without language prefix. */
  nextPathName?: string;
  /** Tell the server, which answers with init data in the new language. */
  sendRequest?: boolean;
  /** Don't move to the address of the section that the player entered last. */
  notCheckSection?: boolean;
}

/** Asks for another language. */
export const updateSystemLang = defineAction(
  ESystemLangActionTypes.UPDATE_SYSTEM_LANG,
  ({ lang, updateExternalData, nextPathName, sendRequest = true, notCheckSection = false }: LanguageChange) => ({
    lang,
    updateExternalData,
    nextPathName,
    sendRequest,
    notCheckSection,
  }),
);

/** Names the language, often the one that it was. */
export const setSystemLang = defineAction(ESystemLangActionTypes.SET_SYSTEM_LANG, (lang: string) => ({ lang }));

/** Follows once it is another: what the server has written before is in the former one. */
export const languageChanged = defineAction(ESystemLangActionTypes.LANGUAGE_CHANGED);
