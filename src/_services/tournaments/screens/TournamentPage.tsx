/*
 * Shows one round of a tournament: banner, facts, leaderboards, games, rules and previous rounds.
 * The route's slug and date select the round from the store, while a request loads it and a
 * subscription keeps it current. The sections receive the stored round as a prop, so a realtime
 * update of the prize fund reaches the banner through the store. Nothing below `TournamentRound`
 * fetches the round itself.
 */
import { useSelector } from 'react-redux';
import { useAreGamesLoaded, useCompetitionFetch } from '@/_services/promotions/hooks';
import { CompetitionBanner } from '@/_services/promotions/screens/details/CompetitionBanner';
import { DetailsInfo } from '@/_services/promotions/screens/details/DetailsInfo';
import { DetailsPage } from '@/_services/promotions/screens/details/DetailsPage';
import { GamesSection } from '@/_services/promotions/screens/details/GamesSection';
import { PreviousRounds } from '@/_services/promotions/screens/details/PreviousRounds';
import { TextCollapse } from '@/_services/promotions/screens/details/TextCollapse';
import { Amount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getInitDataDefaultLangSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { countNoun } from '@/core/language/countNoun';
import { useLang } from '@/core/language/hooks';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { useRouteParams } from '@/core/routing/params';
import { AsyncContent } from '@/ui/feedback';
import { getTournamentBySlug } from '../actions';
import { useTournamentsSubscribe } from '../hooks';
import { getTournamentBySlugSelector } from '../selectors';
import type { Tournament } from '../types';
import { TournamentTableSlider } from './table/TournamentTableSlider';

export function TournamentPage() {
  const { slug = '', date } = useRouteParams();
  // The key gives each round its own component instance. Without it, moving to another round would
  // keep the hooks' state from the previous one.
  return <TournamentRound key={`${slug}/${date}`} slug={slug} date={date} />;
}

function TournamentRound({ slug, date }: { slug: string; date?: string }) {
  // Without a date, no round is found here, and the request below redirects to the URL with the date.
  const tournament = useSelector(getTournamentBySlugSelector(`${slug}/${date}`));
  const request = useCompetitionFetch(getTournamentBySlug(slug, date), tournament);
  // The id is known only once the round is in the store. Until then the hook gets undefined
  // instead of a list.
  useTournamentsSubscribe(tournament && [tournament._id]);
  // The content stays blank until the games are ready too, even if the round itself is already
  // stored.
  const areGamesLoaded = useAreGamesLoaded(tournament?.games);

  return (
    <DetailsPage>
      <AsyncContent {...request} isBlank={!areGamesLoaded}>
        {tournament && <TournamentDetails tournament={tournament} />}
      </AsyncContent>
    </DetailsPage>
  );
}

function TournamentDetails({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { games, previousRounds } = tournament;
  // The hook comes first so that it runs on every render. After `games.length > 0 &&` it would be
  // skipped for an empty list, which breaks the rules of hooks. The length check is still needed,
  // because the hook returns true for an empty list.
  const showsGames = useShowGameBlock(games) && games.length > 0;
  return (
    <>
      <TournamentPageMainBanner tournament={tournament} />
      <TournamentPageInfo tournament={tournament} />
      <TournamentTableSlider slug={tournament.slug} leaderboardTypes={tournament.leaderboard_types} />
      {showsGames && <GamesSection games={games} title={`${t('Tournament games')} (${games.length})`} />}
      <TextCollapse title={t('Tournament rules')} html={pick(tournament.description)} />
      {previousRounds.length > 0 && (
        <TextCollapse title={t('Previous rounds')}>
          <TournamentPageRounds rounds={previousRounds} />
        </TextCollapse>
      )}
    </>
  );
}

function TournamentPageMainBanner({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation();
  const lang = useLang();
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  const { name, currentState, prizeFundType } = tournament;
  // Has a title for each state. A finished round has nothing left to count down to, so its title
  // is empty.
  const counterTitles = { active: `${t('Ends in')}:`, upcoming: `${t('Starts in')}:`, finished: '' };
  return (
    <CompetitionBanner
      competition={tournament}
      // Unlike `usePickByLang`, prefers the brand's default language to English.
      title={name[lang ?? ''] || name[defaultLang ?? '']}
      prize={tournament.prizeFundAmount}
      descriptionName={prizeFundType === 'fixed' ? t('Prize fund') : t('Progressive prize fund')}
      descriptionSubtitle={countNoun(t, tournament.totalWinners, 'winner', 'winners')}
      countdownTitle={counterTitles[currentState]}
    />
  );
}

/**
 * Each row is a pair of label and value. Only the exact text "enabled" shows boosters as enabled,
 * so a missing value reads as disabled. Zero winners give an empty value instead of "0".
 */
function TournamentPageInfo({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  return (
    <DetailsInfo
      title={t('Tournament info')}
      rows={[
        [`${t('Prize fund')}:`, tournament.prizeFundType === 'fixed' ? t('Fixed') : t('Progressive')],
        [`${t('Type')}:`, t(tournament.promo_type)],
        [`${t('Min bet')}:`, <Amount key="bet" value={tournament.minBet} currency={gameCurrency} />],
        [`${t('Boosters')}:`, tournament.boosters === 'enabled' ? t('enabled') : t('disabled')],
        [`${t('Winners')}:`, tournament.totalWinners || ''],
      ]}
    />
  );
}

const TournamentPageRounds = ({ rounds }: { rounds: Tournament['previousRounds'] }) => (
  <PreviousRounds path="/tournaments" rounds={rounds} />
);

/** False if the only "game" is the sportsbook, as in tournaments for sports bets. */
function useShowGameBlock(games: Tournament['games']) {
  // The mobile id counts only on mobile. A single game with the id 'spt77_mobile' therefore hides
  // the section there, but not on desktop, while 'spt77' hides it on both.
  const sportsbookIds = useSelector(getIsMobileSelector) ? ['spt77', 'spt77_mobile'] : ['spt77'];
  return games.length !== 1 || !sportsbookIds.includes(games[0]?.ext_id ?? '');
}
