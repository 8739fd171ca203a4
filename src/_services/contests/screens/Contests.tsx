/*
 * Shows the contests as cards in the list that competitions share. One hook supplies the request
 * and the three groups: active contests are passed on their own, while upcoming and finished ones
 * follow in that order under their titles.
 */
import { CompetitionList } from '@/_services/promotions/screens/CompetitionList';
import { useTranslation } from '@/core/language/useTranslation';
import { ContestCard } from '../cards/ContestCard';
import { useAllPromoContestsGetData } from '../hooks';

/** Contests section of the promotions page. */
export function Contests() {
  const { t } = useTranslation();
  const list = useAllPromoContestsGetData();
  return (
    <CompetitionList
      request={list.request}
      empty={t('Contests empty')}
      active={list.contestsActive}
      others={[
        [t('Upcoming contests'), list.contestsUpcoming],
        [t('Finished contests'), list.contestsFinished],
      ]}
      renderCard={(promo, style) => <ContestCard promo={promo} style={style} />}
    />
  );
}
