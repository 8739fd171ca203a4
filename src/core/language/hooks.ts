import { useSelector } from 'react-redux';
import { getInitDataLanguageSelector } from '@/core/init-data/selectors';

/** Returns the slug of the current language. */
export function useLang() {
  return useSelector(getInitDataLanguageSelector);
}
