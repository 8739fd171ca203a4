import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { LocaleManager } from './LocaleManager';

/** `const pick = usePickByLang(); pick(contest.name)`: the text for the player, out of one for each language. */
export function usePickByLang() {
  const lang = useSelector(getInitDataLanguageSelector);
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  return (texts?: Parameters<typeof LocaleManager.getFieldDataByLang>[1]) =>
    LocaleManager.getFieldDataByLang(defaultLang, texts, lang);
}
