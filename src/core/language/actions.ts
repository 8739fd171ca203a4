import { defineAction } from '@/core/redux/defineAction';

export enum ESystemLangActionTypes {
  UPDATE_SYSTEM_LANG = '@lang/UPDATE_SYSTEM_LANG',
  SET_SYSTEM_LANG = '@lang/SET_SYSTEM_LANG',
  LANGUAGE_CHANGED = '@lang/LANGUAGE_CHANGED',
}

export interface LanguageChange {
  lang: string;
  /** Refetch the gifts afterwards. */
  updateExternalData?: boolean;
  /** The path to navigate to, without a language. */
  nextPathName?: string;
  /** Send the change to the server. */
  sendRequest?: boolean;
  /** Don't navigate to the section that the player visited last. */
  notCheckSection?: boolean;
}

/** Requests a change of language. */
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

/** Sets the language, also at the start. */
export const setSystemLang = defineAction(ESystemLangActionTypes.SET_SYSTEM_LANG, (lang: string) => ({ lang }));

/** Resets slices and restarts loads, because their texts from the server are in the old language. */
export const languageChanged = defineAction(ESystemLangActionTypes.LANGUAGE_CHANGED);
