/*
 * Draws the prize of one contest above a countdown to its next change of state. Apart from the
 * translations, everything comes from the `contest` passed in, so the component fetches and stores
 * nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import type { Contest } from '@/_services/contests/types';
import { PrizeView } from '@/_services/promotions/cards/PrizeView';
import { useTranslation } from '@/core/language/useTranslation';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';

/** Shows a contest's prize and the time until the round starts or ends. */
export function ContestPrizeAndTimer({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  // `nextStateCounter` feeds the countdown in every state, and `currentState` only picks the
  // wording. In round 3, `active` gives "Round#3 ends in:" and any other state gives "Round#3
  // starts in:".
  const { currentRound, currentState, nextStateCounter } = contest;

  return (
    <View style={stylesBase.box}>
      <Typography size="sm" kind="secondary-17">
        {t('Each finalist will get')}
      </Typography>
      <Typography size="2xl" kind="secondary-17" align="center" style={stylesBase.prize}>
        <PrizeView prize={contest.prize} />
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
