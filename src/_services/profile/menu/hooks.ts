import { use, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getVerification } from '@/_services/profile/verification/actions';
import { getVerificationData, getVerificationStatus } from '@/_services/profile/verification/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsMobileSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useAsk } from '@/core/redux/useAsk';
import { useGetLocation } from '@/core/routing/hooks';
import { Context } from '@/core/routing/mobileHeader';
import { useLocation } from '@/core/routing/Router';
import { findActiveItem, getMenu, getMobileSubMenu } from './menu';

/** What `AccountMenu` draws for a page of the profile. */
export function useAccountMenu(pathname: string) {
  const dispatch = useDispatch();
  const isMobile = useSelector(getIsMobileSelector);
  const verification = useSelector(getVerificationData);
  const withLimits = useSelector(getIsServiceEnabledSelector(EInitDataServices.RESPONSIBLE_GAMING));
  const { getLocationWithoutLang } = useGetLocation();
  useAsk(useSelector(getVerificationStatus), () => dispatch(getVerification()));

  const path = getLocationWithoutLang(pathname, true);
  const [mobileSubMenu, isHideMenu] = isMobile ? getMobileSubMenu(path, verification, withLimits) : [undefined, false];
  return { menuItems: getMenu(verification, withLimits), mobileSubMenu, isHideMenu };
}

/** On a phone the header leads from a page of the profile back to the one above it. */
export function useProfilePage() {
  const { pathname } = useLocation();
  const isMobile = useSelector(getIsMobileSelector);
  const verification = useSelector(getVerificationData);
  const withLimits = useSelector(getIsServiceEnabledSelector(EInitDataServices.RESPONSIBLE_GAMING));
  const { getLocationWithoutLang } = useGetLocation();
  const { setBack } = use(Context).mobileHeader;

  useEffect(() => {
    const item = findActiveItem(getMenu(verification, withLimits), getLocationWithoutLang(pathname, true));
    const back = isMobile && item?.prevUrl ? { to: item.prevUrl, title: item.title() } : null;
    setBack(back);
    return () => setBack(null);
  }, [pathname, isMobile, verification, withLimits, getLocationWithoutLang, setBack]);
}
