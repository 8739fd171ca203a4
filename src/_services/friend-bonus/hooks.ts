import { useDispatch, useSelector } from 'react-redux';
import { useAskAnew } from '@/core/redux/useAsk';
import { getFriendBonus } from './actions';
import {
  getFriendBonusBannerSelector,
  getFriendBonusIsActiveSelector,
  getFriendBonusLinkSelector,
  getFriendBonusRequestSelector,
} from './selectors';

/** The player's link, and what it has brought. */
export function useLoadFriendBonus() {
  const dispatch = useDispatch();
  const status = useSelector(getFriendBonusRequestSelector);
  const request = useAskAnew(status, () => dispatch(getFriendBonus()));
  return {
    request,
    isActiveLink: Boolean(useSelector(getFriendBonusIsActiveSelector)),
    bonusLink: useSelector(getFriendBonusLinkSelector) ?? '',
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
