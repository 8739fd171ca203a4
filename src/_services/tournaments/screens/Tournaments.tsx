import { CompetitionList } from '@/_services/promotions/screens/CompetitionList';
import { useTranslation } from '@/core/language/useTranslation';
import { TournamentCard } from '../cards/TournamentCard';
import { useAllPromoTournamentsGetData, useTournamentsSubscribe } from '../hooks';

/** Tournaments section of the promotions page. */
export function Tournaments() {
  const { t } = useTranslation();
  const list = useAllPromoTournamentsGetData();
  useTournamentsSubscribe(list.tournamentsActiveIds);
  return (
    <CompetitionList
      request={list.request}
      empty={t('Tournaments empty')}
      active={list.tournamentsActive}
      others={[
        [t('Upcoming tournaments'), list.tournamentsUpcoming],
        [t('Finished tournaments'), list.tournamentsFinished],
      ]}
      renderCard={(promo, style) => <TournamentCard promo={promo} style={style} />}
    />
  );
}
