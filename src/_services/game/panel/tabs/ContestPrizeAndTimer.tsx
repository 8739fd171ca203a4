import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Contest } from '@/_services/contests/types';
import { Amount } from '@/_services/user/amount';
import { usePickByLang } from '@/core/locale/usePickByLang';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';
import { getContestsByGameSlugs } from '../../actions';
import { useMultiGamesIds } from '../useMultiGamesIds';

/** The server needs a moment to begin the next round. */
const GRACE = 1000;
const PAUSE = 10_000;

/** What the contest pays, and how long until its next change. */
export function ContestPrizeAndTimer({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { prize, currentRound, currentState, nextStateCounter } = contest;
  // A number is an amount, the same in whatever language it comes.
  const shown: string | number = pick(prize as Record<string, string>);
  useNextRound(contest);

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

/** Asks for the contests just after the moment of the change, and again until the answer knows of it. */
function useNextRound({ nextStateCounter, currentState }: Contest) {
  const dispatch = useDispatch();
  const { activeGames } = useMultiGamesIds();
  const ask = useEffectEvent(() => void dispatch(getContestsByGameSlugs(activeGames)));

  useEffect(() => {
    if (currentState === 'finished' || !nextStateCounter) return;
    let timer: ReturnType<typeof setTimeout>;
    const askIn = (time: number) => {
      // Timers can't count much more than three weeks.
      timer = setTimeout(
        () => {
          if (Date.now() >= nextStateCounter) ask();
          askIn(Math.max(nextStateCounter - Date.now() + GRACE, PAUSE));
        },
        Math.min(time, 2 ** 31 - 1),
      );
    };
    const left = nextStateCounter - Date.now();
    askIn(left > 0 ? left + GRACE : PAUSE);
    return () => clearTimeout(timer);
  }, [nextStateCounter, currentState]);
}

const stylesBase = StyleSheet.create({
  box: { alignItems: 'center', gap: 4 },
  prize: { fontWeight: '800' },
});
