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

/** The player's link, and what it has brought. */
export function useLoadFriendBonus() {
  return {
    // What a friend brings is paid to the balance, and no other event tells of it.
    request: useFetch(useSelector(getFriendBonusRequestSelector), getFriendBonus(), useSelector(getUserActiveBalance)),
    isActiveLink: useSelector(getFriendBonusIsActiveSelector),
    bonusLink: useSelector(getFriendBonusLinkSelector),
    banner: useSelector(getFriendBonusBannerSelector),
  };
}
