import { useSelector } from 'react-redux';
import { getUserActiveBalance } from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { getFriendBonus } from './actions';
import {
  getFriendBonusBannerSelector,
  getFriendBonusIsActiveSelector,
  getFriendBonusLinkSelector,
  getFriendBonusRequestSelector,
} from './selectors';

/** Fetches the player's referral link. */
export function useLoadFriendBonus() {
  return {
    // Refetches when the balance changes, because no event reports a new bonus for a friend.
    request: useFetch(useSelector(getFriendBonusRequestSelector), getFriendBonus(), useSelector(getUserActiveBalance)),
    isActiveLink: useSelector(getFriendBonusIsActiveSelector),
    bonusLink: useSelector(getFriendBonusLinkSelector),
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
