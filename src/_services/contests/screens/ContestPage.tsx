/*
 * Renders the details of one contest, found by the slug in the route. The outer component turns
 * the slug into a key, and the inner one reads the contest from the store and requests its
 * details, holding the page back until both the contest and its games are there. The banner, the
 * player's status and the info table then derive their texts from that one contest object. The
 * leaderboard gets the slug instead, because it selects and requests its own data.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAreGamesLoaded, useCompetitionFetch } from '@/_services/promotions/hooks';
import { CompetitionBanner } from '@/_services/promotions/screens/details/CompetitionBanner';
import { DetailsInfo } from '@/_services/promotions/screens/details/DetailsInfo';
import { DetailsPage } from '@/_services/promotions/screens/details/DetailsPage';
import { DetailsTitle } from '@/_services/promotions/screens/details/DetailsTitle';
import { GamesSection } from '@/_services/promotions/screens/details/GamesSection';
import { TextCollapse } from '@/_services/promotions/screens/details/TextCollapse';
import { Amount } from '@/_services/user/amount';
import { getUserIsLogged } from '@/_services/user/selectors';
import { getInitDataDefaultLangSelector } from '@/core/init-data/selectors';
import { countNoun } from '@/core/language/countNoun';
import { useLang } from '@/core/language/hooks';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { useRouteParams } from '@/core/routing/params';
import { AsyncContent } from '@/ui/feedback';
import { ProgressBar } from '@/ui/progress';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getContestDetails } from '../actions';
import { useBetsCurrency } from '../hooks';
import { getContestBySlugSelect } from '../selectors';
import type { Contest } from '../types';
import { Leaderboard } from './Leaderboard';

/** Page of a contest. The key resets its state when another contest is opened. */
export function ContestPage() {
  const { slug = '' } = useRouteParams();
  return <ContestDetails key={slug} slug={slug} />;
}

function ContestDetails({ slug }: { slug: string }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  // May find a contest that another screen has already stored, so the page does not depend on its
  // own request having finished.
  const contest = useSelector(getContestBySlugSelect(slug));
  const request = useCompetitionFetch(getContestDetails(slug), contest);
  const areGamesLoaded = useAreGamesLoaded(contest?.games);
  // The contest can be missing in one render and present in the next, so the hooks have to run
  // above this return to keep their order. A stored contest whose games aren't loaded yet still
  // shows the state of the request instead of half a page.
  if (!contest || !areGamesLoaded) return <AsyncContent {...request} isBlank />;

  const { games } = contest;
  return (
    <DetailsPage>
      <ContestsBanner contest={contest} />
      <PlayerStatus contest={contest} />
      <ContestDetailsInfo contest={contest} />
      <Leaderboard
        slug={slug}
        title={t('Qualified Players')}
        tableHeaders={['№', t('Login'), '№', t('Login')]}
        perPage={20}
        columns={2}
      />
      {games.length > 0 && <GamesSection games={games} title={`${t('Contest games')} (${games.length})`} />}
      <TextCollapse title={t('Contest rules')} html={pick(contest.rules)} />
    </DetailsPage>
  );
}

/**
 * Passes the contest on as the competition and adds the texts that are specific to contests:
 * progress, round number and countdown title.
 */
function ContestsBanner({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const lang = useLang();
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  const { completion, name, prize } = contest;
  // The two kinds of contest count different things. With 12 qualified players and a `max_value`
  // of 50, a contest of type `finalists` shows "12/50 finalists". Any other type ignores the
  // players: a `current_value` of 3 and a `max_value` of 10 give "3/10 rounds".
  const progress =
    completion.type === 'finalists'
      ? `${contest.qualifiedPlayers}/${completion.max_value} ${t('finalists')}`
      : `${completion.current_value}/${completion.max_value} ${t('rounds')}`;
  // The countdown of a finished contest has the same title as before the start.
  const counterTitle = contest.currentState === 'active' ? t('ends in') : t('starts in');
  // A prize that is empty or missing in the picked language is passed on as 0. The title has its
  // own fallback and does not go through `pick`.
  return (
    <CompetitionBanner
      competition={contest}
      // Unlike `pick`, prefers the brand's default language to English.
      title={name[lang ?? ''] || name[defaultLang ?? '']}
      prize={pick(prize) || 0}
      descriptionName={t('Each finalist will get')}
      descriptionSubtitle={progress}
      countdownTitle={`${t('Round')}#${contest.currentRound} ${counterTitle}:`}
    />
  );
}

/** The player's progress in the current round. Visitors see no progress bar. */
function PlayerStatus({ contest: { userStatus, currentRound } }: { contest: Contest }) {
  const { t } = useTranslation();
  const isLogged = useSelector(getUserIsLogged);
  const currency = useBetsCurrency(userStatus);
  // A missing status and a target of 0 both hide the whole block, as there is no requirement to
  // measure the player against. Below this line the target is a number other than 0.
  if (!userStatus?.target_bets_sum) return null;

  const { qualified, current_bets_sum, target_bets_sum } = userStatus;
  // Shared by the three values of the bar and the requirement below it, so that all of them appear
  // in the same currency.
  const renderAmount = (value: number) => <Amount value={value} currency={currency} />;
  // Three outcomes are possible. A qualified player sees just the status line. A logged-in player
  // with 30 of 100 sees the status, the bar at 30 and the requirement of 100. A visitor who is not
  // qualified sees the status and the requirement.
  return (
    <View style={stylesBase.block}>
      <Typography align="center">
        {`${t('Your status')}: `}
        <Typography strong kind={qualified ? 'success-500' : 'error-500'}>
          {qualified ? t('qualified') : t('not qualified')}
        </Typography>
      </Typography>
      {!qualified && isLogged && (
        <ProgressBar
          label={t('Your status')}
          mode="mini"
          size="full"
          withTitles
          max={target_bets_sum}
          current={current_bets_sum}
          renderMinValue={renderAmount}
          renderMaxValue={renderAmount}
          renderCurrentValue={renderAmount}
        />
      )}
      {!qualified && (
        <Typography align="center">
          {`${t('Bet requirement to qualify in round')} #${currentRound}: `}
          <Typography strong>{renderAmount(target_bets_sum)}</Typography>
        </Typography>
      )}
    </View>
  );
}

/**
 * Lists the conditions of the contest as label and value rows, followed by numbered steps that are
 * the same for every contest.
 */
function ContestDetailsInfo({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { completion, lateQualification, userStatus, currentRound } = contest;
  const currency = useBetsCurrency(userStatus);
  // Durations arrive in days and may be fractions. Half a day gives 0.5 * 24 * 60 = "720 minutes",
  // and 0.01 gives 14.4, rounded to 14. From 1 day upwards the value goes to `countNoun` as it is,
  // without rounding.
  const formatDuration = (days: number) =>
    days < 1 ? t('{{count}} minutes', { count: Math.round(days * 24 * 60) }) : countNoun(t, days, 'day', 'days');
  // The translated texts also serve as React keys below, so no two steps may have the same text in
  // any language. Their position in the array gives the number shown, starting from 1.
  const steps = [
    t('Qualify in each round of the contest by making bets until you reach the final one.'),
    t('Make the required amount of bets to survive in the final round.'),
    t('Collect your prize!'),
  ];
  // The row with the bet requirement stays even if there is no user status, and `Amount` then
  // receives undefined. This differs from `PlayerStatus`, which disappears in that case.
  return (
    <>
      <DetailsInfo
        title={t('Contest info')}
        rows={[
          [`${completion.type === 'finalists' ? t('Maximum winners') : t('Maximum rounds')}:`, completion.max_value],
          [`${t('Starting round duration')}:`, formatDuration(contest.startRoundDuration)],
          [`${t('Round duration')}:`, formatDuration(contest.roundDuration)],
          [
            `${t('Late qualification')}:`,
            lateQualification ? t('available') : t('unavailable'),
            lateQualification ? 'success-500' : 'error-500',
          ],
          [
            `${t('Bet requirement to qualify in round')} #${currentRound}:`,
            <Amount key="target" value={userStatus?.target_bets_sum} currency={currency} />,
          ],
          [`${t('Players qualified')}:`, contest.qualifiedPlayers],
        ]}
      />
      <View style={stylesBase.block}>
        <DetailsTitle>{t('How to win?')}</DetailsTitle>
        {steps.map((step, index) => (
          <View key={step} style={stylesBase.step}>
            <View style={[stylesBase.number, themed.number]}>
              <Typography strong kind="secondary-17">
                {index + 1}
              </Typography>
            </View>
            <Typography style={stylesBase.stepText}>{step}</Typography>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The radius of `number` is half its width and height, which makes it a circle; change the three
 * together. The flex of `stepText` gives the text the rest of the row, so long steps wrap beside
 * the circle.
 */
const stylesBase = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  stepText: { flex: 1 },
});

/**
 * Holds just the colour that depends on the theme. It is applied after `stylesBase.number`, which
 * supplies the size and shape.
 */
const getStylesTheme = ({ colors }: Theme) => ({ number: { backgroundColor: colors['brand-color-2-500'] } });
