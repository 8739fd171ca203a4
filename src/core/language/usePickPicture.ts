/*
 * Reads the player's language and the default language from the store, so a component that uses
 * the hook renders again when either changes. The returned function looks pictures up with the two
 * languages of that render.
 */
import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { LocaleManager } from './LocaleManager';

/** Like `usePickByLang`, for pictures. Returns the URL. */
export function usePickPicture() {
  const lang = useSelector(getInitDataLanguageSelector);
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  return (pictures?: Parameters<typeof LocaleManager.getPictureFieldDataByLang>[1]) =>
    LocaleManager.getPictureFieldDataByLang(defaultLang, pictures, lang).original;
}
