import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency } from '@/_services/user/hooks';
import { getInitDataLangSettingsSelector } from '@/core/init-data/selectors';
import { useAskAnew } from '@/core/redux/useAsk';
import { getFriendBonus } from './actions';
import {
  getFriendBonusBannerSelector,
  getFriendBonusIsActiveSelector,
  getFriendBonusLinkSelector,
  getFriendBonusRequestSelector,
} from './selectors';

/** The player's link, in the present language, and what it has brought, in the present currency. */
export function useLoadFriendBonus() {
  const dispatch = useDispatch();
  const status = useSelector(getFriendBonusRequestSelector);
  const currency = useUserCurrency();
  const langSettings = useSelector(getInitDataLangSettingsSelector);
  const request = useAskAnew(status, () => dispatch(getFriendBonus()), currency, langSettings);
  return {
    request,
    isActiveLink: Boolean(useSelector(getFriendBonusIsActiveSelector)),
    bonusLink: useSelector(getFriendBonusLinkSelector) ?? '',
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
