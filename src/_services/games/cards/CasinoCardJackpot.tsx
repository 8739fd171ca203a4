import type { ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { RunningAmount } from '@/_services/jackpots/RunningAmount';
import { getJackpotsSince } from '@/_services/jackpots/selectors';
import { CardMediaInfo } from '@/ui/card';

interface CasinoCardJackpotProps {
  /** Both in hundredths of `currency`. */
  jackpot: number;
  difference?: number;
  currency: string;
  /** Milliseconds between the ticks. */
  updatePeriod: number;
  style?: ViewStyle;
}

/** A jackpot that runs over the lower edge of a game's picture. */
export function CasinoCardJackpot({ jackpot, difference, currency, updatePeriod, style }: CasinoCardJackpotProps) {
  return (
    <CardMediaInfo size="s" style={style}>
      <RunningAmount
        amount={jackpot}
        since={useSelector(getJackpotsSince)}
        difference={difference}
        updatePeriod={updatePeriod}
        currency={currency}
        typographyStyles={{ kind: 'secondary-17', strong: true }}
      />
    </CardMediaInfo>
  );
}
