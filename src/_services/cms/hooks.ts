import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { useRouteParams } from '@/core/routing/params';
import { getCmsPage, removeCmsPage } from './actions';
import { getCmsPageSelector } from './selectors';

/** Loads the page that the path names, and the same page anew in another language. */
export function useLoadCmsPage() {
  const { pageName = '' } = useRouteParams();
  const lang = useLang() ?? '';
  const dispatch = useDispatch();
  const load = () => dispatch(getCmsPage({ lang, pageName }));

  useEffect(() => {
    // Who only passes by asks for nothing.
    const timer = setTimeout(() => dispatch(getCmsPage({ lang, pageName })));
    return () => {
      clearTimeout(timer);
      dispatch(removeCmsPage());
    };
  }, [lang, pageName, dispatch]);

  return { cmsPage: useSelector(getCmsPageSelector), load };
}
