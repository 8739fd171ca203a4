/*
 * Connects the page name in the URL and the current language with the stored CMS page, and gives
 * the screen its state and a retry.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { useRouteParams } from '@/core/routing/params';
import { useEffectOn } from '@/core/useEffectOn';
import { getCmsPage, removeCmsPage } from './actions';
import { getCmsPageSelector } from './selectors';

/** Loads the page in the URL, again when the language changes. */
export function useLoadCmsPage() {
  const { pageName = '' } = useRouteParams();
  const lang = useLang() ?? '';
  const dispatch = useDispatch();
  const cmsPage = useSelector(getCmsPageSelector);
  const { retry } = useFetch(cmsPage.requestStatus, getCmsPage({ lang, pageName }));
  // The effect does nothing but return its cleanup, so the old page is removed when the language
  // or the name changes.
  useEffectOn(() => () => dispatch(removeCmsPage()), lang, pageName);
  return { cmsPage, load: retry };
}
