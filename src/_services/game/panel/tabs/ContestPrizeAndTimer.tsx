import { StyleSheet, View } from 'react-native';
import { getContestsByGameSlugs } from '@/_services/contests/actions';
import type { Contest } from '@/_services/contests/types';
import { useNextRound } from '@/_services/promotions/useNextRound';
import { Amount } from '@/_services/user/amount';
import { useTranslation } from '@/core/i18n/useTranslation';
import { usePickByLang } from '@/core/locale/usePickByLang';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';
import { useMultiGamesIds } from '../useMultiGamesIds';

/** What the contest pays, and how long until its next change. */
export function ContestPrizeAndTimer({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { activeGames } = useMultiGamesIds();
  const { prize, currentRound, currentState, nextStateCounter } = contest;
  // A number is an amount, the same in whatever language it comes.
  const shown: string | number = pick(prize as Record<string, string>);
  useNextRound(contest, getContestsByGameSlugs(activeGames));

  return (
    <View style={stylesBase.box}>
      <Typography size="sm" kind="secondary-17">
        {t('Each finalist will get')}
      </Typography>
      <Typography size="2xl" kind="secondary-17" align="center" style={stylesBase.prize}>
        {typeof shown === 'number' ? <Amount value={shown} /> : shown}
      </Typography>
      <Countdown
        totalTime={nextStateCounter}
        title={`${t('Round')}#${currentRound} ${currentState === 'active' ? t('ends in') : t('starts in')}:`}
        isRow
        size="sm"
        daysLabel={t('d')}
        hoursLabel={t('h')}
        minutesLabel={t('m')}
        secondsLabel={t('s')}
      />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { alignItems: 'center', gap: 4 },
  prize: { fontWeight: '800' },
});
