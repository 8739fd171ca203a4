/*
 * Binds the picture lookup to the player's language and the default language from the store. The
 * first non-empty address wins, in the order player's language, English, default language.
 */
import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector, getInitDataLanguageSelector } from '@/core/init-data/selectors';
import { LocaleManager } from './LocaleManager';

/** As `usePickByLang`, for pictures: the address of the player's one. */
export function usePickPicture() {
  const lang = useSelector(getInitDataLanguageSelector);
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  // Gives an empty string if there are no pictures or none has an address.
  return (pictures?: Parameters<typeof LocaleManager.getPictureFieldDataByLang>[1]) =>
    LocaleManager.getPictureFieldDataByLang(defaultLang, pictures, lang).original;
}
