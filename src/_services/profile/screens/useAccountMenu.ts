import { useContext, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataServicesSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { useTranslated } from '@/core/language/useTranslation';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useGetLocation } from '@/core/routing/hooks';
import { Context } from '@/core/routing/mobileHeader';
import { useLocation } from '@/core/routing/Router';
import { findActiveItem, getMobileSubMenu } from '../menu/menu';
import { getVerification } from '../verification/actions';
import { getVerificationData, getVerificationStatus } from '../verification/selectors';
import { getMenu } from './pages';

const VERIFICATION_SUBPAGES = /^\/account\/profile\/verification\/./;

function useMenu() {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const menuItems = getMenu(useSelector(getVerificationData), useSelector(getInitDataServicesSelector));
  return { menuItems, path: getLocationWithoutLang(pathname), isMobile: useSelector(getIsMobileSelector) };
}

export function useAccountMenu() {
  const { menuItems, path, isMobile } = useMenu();
  // Refetched on every page, as the status of a verification can change at any time.
  const { status } = useFetch(useSelector(getVerificationStatus), getVerification(), path);
  if (!isMobile) return { menuItems, isHideMenu: false };

  const [mobileSubMenu, isSubpage] = getMobileSubMenu(menuItems, path);
  const isLoading = status !== ERequestStatus.FULFILLED && status !== ERequestStatus.REJECTED;
  // Until the verification subpages are loaded, only the path shows that the current page is one of them.
  const isLoadingSubpage = isLoading && VERIFICATION_SUBPAGES.test(path);
  return { menuItems, mobileSubMenu, isHideMenu: isSubpage || isLoadingSubpage };
}

/** On subpages, the mobile header shows the page's title and a button back to the parent page. */
export function useProfilePage() {
  const { menuItems, path, isMobile } = useMenu();
  const { setBack } = useContext(Context).mobileHeader;
  const item = findActiveItem(menuItems, path);
  const to = isMobile ? item?.prevUrl : undefined;
  const title = useTranslated(() => item?.title()) ?? '';

  useEffect(() => {
    setBack(to ? { to, title } : null);
    return () => setBack(null);
  }, [to, title, setBack]);
}
