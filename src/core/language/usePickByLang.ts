import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { LocaleManager } from './LocaleManager';

/** Returns a function that selects the text in the player's language: `pick(contest.name)`. */
export function usePickByLang() {
  const lang = useSelector(getInitDataLanguageSelector);
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  return <Value extends string | number = string>(texts?: Readonly<Record<string, Value | undefined>>) =>
    LocaleManager.getFieldDataByLang(defaultLang, texts, lang);
}
