import { CompetitionList } from '@/_services/promotions/screens/CompetitionList';
import { useTranslation } from '@/core/language/useTranslation';
import { LotteryCard } from '../cards/LotteryCard';
import { useAllPromoLotteriesGetData } from '../hooks';

/** Lotteries section of the promotions page. */
export function Lotteries() {
  const { t } = useTranslation();
  const list = useAllPromoLotteriesGetData();
  return (
    <CompetitionList
      request={list.request}
      empty={t('Lotteries empty')}
      active={list.lotteriesActive}
      others={[
        [t('Upcoming lotteries'), list.lotteriesUpcoming],
        [t('Finished lotteries'), list.lotteriesFinished],
      ]}
      renderCard={(promo, style) => <LotteryCard promo={promo} style={style} />}
    />
  );
}
