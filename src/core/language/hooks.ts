import { useSelector } from 'react-redux';
import { getInitDataLanguageSelector } from '@/core/init-data/selectors';

/** The slug of the language that the app shows. */
export function useLang() {
  return useSelector(getInitDataLanguageSelector);
}
