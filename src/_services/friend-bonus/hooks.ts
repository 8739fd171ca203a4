import { useDispatch, useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector } from '@/core/init-data/selectors';
import { useAskAnew } from '@/core/redux/useAsk';
import { getFriendBonus } from './actions';
import {
  getFriendBonusBannerSelector,
  getFriendBonusIsActiveSelector,
  getFriendBonusLinkSelector,
  getFriendBonusRequestSelector,
} from './selectors';

/** The player's link, in the present language, and what it has brought. */
export function useLoadFriendBonus() {
  const dispatch = useDispatch();
  const status = useSelector(getFriendBonusRequestSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);
  const request = useAskAnew(status, () => dispatch(getFriendBonus()), langSettings);
  return {
    request,
    isActiveLink: Boolean(useSelector(getFriendBonusIsActiveSelector)),
    bonusLink: useSelector(getFriendBonusLinkSelector) ?? '',
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
