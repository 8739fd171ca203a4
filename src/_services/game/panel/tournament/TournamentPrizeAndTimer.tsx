/*
 * Stacks the prize fund, the minimal bet and a countdown in a centered column. The tournament
 * supplies the values and the state that words the titles, while the store supplies the currency
 * of the bet.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrizeFund } from '@/_services/tournaments/cards/PrizeFund';
import type { Tournament } from '@/_services/tournaments/types';
import { Amount } from '@/_services/user/amount';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';

/** Shows a tournament's prize fund, minimal bet and the time until it starts or ends. */
export function TournamentPrizeAndTimer({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  // `currentState` decides how the countdown to the next state is titled: `active` counts to the
  // end, any other state to the start.
  const { prizeFundType, minBet, currentState, nextStateCounter } = tournament;

  // The bet is shown to logged-in users, in their game currency. `Boolean` matters for a bet of 0:
  // the bare number would be rendered as text directly in a `View`, which React Native doesn't
  // allow.
  return (
    <View style={stylesBase.box}>
      <Typography size="sm" kind="secondary-17">
        {`${prizeFundType === 'progressive' ? t('Progressive prize fund') : t('Prize fund')}:`}
      </Typography>
      <PrizeFund tournament={tournament} typographyStyles={stylesFund} />
      {isLogged && Boolean(minBet) && (
        <Typography size="sm">
          {`${t('Minimal bet')}: `}
          <Typography size="sm" strong>
            <Amount value={minBet} currency={gameCurrency} />
          </Typography>
        </Typography>
      )}
      <Countdown
        isRow
        totalTime={nextStateCounter}
        title={`${currentState === 'active' ? t('Ends in') : t('Starts in')}:`}
        daysLabel={t('d')}
        hoursLabel={t('h')}
        minutesLabel={t('m')}
        secondsLabel={t('s')}
      />
    </View>
  );
}

const stylesFund = { size: '2xl', kind: 'secondary-17', strong: true } as const;

const stylesBase = StyleSheet.create({ box: { alignItems: 'center', gap: 4 } });
