import { useDispatch, useSelector } from 'react-redux';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { go } from '@/core/routing/history';
import { useWork } from '@/core/saga/useWork';
import { playerSession } from '@/core/session/playerSession';
import { EPromoModalNames, usePromoModal } from '../modals';
import { getActiveBonusesAction, getActiveBonusesRemoveCallAction } from './actions';
import type { ActiveBonus } from './records';
import { getActiveBonusesRequestStatusSelector, getActiveBonusesSelector } from './selectors';

/** The bonuses that the player is wagering. */
export function useActiveBonuses() {
  return {
    bonuses: useSelector(getActiveBonusesSelector),
    request: useFetch(useSelector(getActiveBonusesRequestStatusSelector), getActiveBonusesAction()),
    goToPromo: () => go('/account/promo/promotions'),
    goToTerms: () => go('/promotionsterms'),
    promoLinkShown: useSelector(getInitDataFeaturesSelector).gifts.promotionsTermsAndConditionsLink,
  };
}

/** Bonuses whose end was told already. A phone's clock may be ahead: then the server goes on sending them. */
const ended = new Set<string>();

export function useActiveBonus(bonus: ActiveBonus) {
  const dispatch = useDispatch();
  const work = useWork();
  const showSportWagering = usePromoModal(EPromoModalNames.activeBonusSportWagering);
  return {
    /** Asks for the list anew, once for each end of a bonus, and not in its last second, which countdowns don't show. */
    handleGetPromoData: () => {
      const { bonustransaction, timestamp_till_end } = bonus;
      const end = `${bonustransaction} ${timestamp_till_end}`;
      if (ended.has(end)) return;
      ended.add(end);
      const session = playerSession();
      const ask = () => session === playerSession() && dispatch(getActiveBonusesAction());
      setTimeout(ask, Math.max(timestamp_till_end + 1000 - Date.now(), 0));
    },
    removeBonus: () => work(getActiveBonusesRemoveCallAction(bonus)),
    showBonusInfoModal: () => showSportWagering({ bonusId: bonus.bonustransaction }),
  };
}
