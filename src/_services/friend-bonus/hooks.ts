import { useSelector } from 'react-redux';
import { useAskAnew } from '@/core/questions/useAsk';
import { getFriendBonus } from './actions';
import {
  getFriendBonusBannerSelector,
  getFriendBonusIsActiveSelector,
  getFriendBonusLinkSelector,
  getFriendBonusRequestSelector,
} from './selectors';

/** The player's link, and what it has brought. */
export function useLoadFriendBonus() {
  return {
    request: useAskAnew(useSelector(getFriendBonusRequestSelector), getFriendBonus()),
    isActiveLink: Boolean(useSelector(getFriendBonusIsActiveSelector)),
    bonusLink: useSelector(getFriendBonusLinkSelector) ?? '',
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
