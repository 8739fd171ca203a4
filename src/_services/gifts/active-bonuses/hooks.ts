import { useDispatch, useSelector } from 'react-redux';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { refetchLater } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { getPlayerSession } from '@/core/session/playerSession';
import { EPromoModalNames, usePromoModal } from '../modals';
import { getActiveBonusesAction, getActiveBonusesRemoveCallAction } from './actions';
import type { ActiveBonus } from './records';
import { getActiveBonusesRequestStatusSelector, getActiveBonusesSelector, getRemovalStatusSelector } from './selectors';

export function useActiveBonuses() {
  return {
    bonuses: useSelector(getActiveBonusesSelector),
    request: useFetch(useSelector(getActiveBonusesRequestStatusSelector), getActiveBonusesAction()),
    goToPromo: () => go('/account/promo/promotions'),
    goToTerms: () => go('/promotionsterms'),
    /** Whether the link to the terms of promotions is shown. */
    promoLinkShown: useSelector(getInitDataFeaturesSelector).gifts.promotionsTermsAndConditionsLink,
  };
}

export function useActiveBonus(bonus: ActiveBonus) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const removalStatus = useSelector(getRemovalStatusSelector(bonus.bonustransaction));
  const showSportWagering = usePromoModal(EPromoModalNames.activeBonusSportWagering);
  return {
    /** Refetches the bonuses after this one has ended. */
    handleGetPromoData: () => {
      // Another player may sign in before the timeout.
      const session = getPlayerSession();
      const refetch = () => session === getPlayerSession() && dispatch(refetchLater(getActiveBonusesAction()));
      // The countdown reaches 0 up to a second before the bonus ends.
      setTimeout(refetch, Math.max(bonus.timestamp_till_end + 1000 - Date.now(), 0));
    },
    // A removed bonus is shown until the refetched list arrives.
    isRemoving: removalStatus === ERequestStatus.PENDING || removalStatus === ERequestStatus.FULFILLED,
    removeBonus: () => dispatchAndWait(getActiveBonusesRemoveCallAction(bonus)),
    showBonusInfoModal: () => showSportWagering({ bonusId: bonus.bonustransaction }),
  };
}
