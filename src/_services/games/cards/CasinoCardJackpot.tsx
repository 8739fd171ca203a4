import type { ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { RunningAmount } from '@/_services/jackpots/RunningAmount';
import { getJackpotsReceivedAt } from '@/_services/jackpots/selectors';
import { CardMediaInfo } from '@/ui/card';

interface CasinoCardJackpotProps {
  /** In hundredths of `currency`. */
  jackpot: number;
  /** Growth in each period, in hundredths. */
  difference?: number;
  currency: string;
  /** Length of a period, in ms. */
  updatePeriod: number;
  style?: ViewStyle;
}

export function CasinoCardJackpot({ jackpot, difference, currency, updatePeriod, style }: CasinoCardJackpotProps) {
  return (
    <CardMediaInfo size="s" style={style}>
      <RunningAmount
        amount={jackpot}
        receivedAt={useSelector(getJackpotsReceivedAt)}
        difference={difference}
        updatePeriod={updatePeriod}
        currency={currency}
        typographyStyles={{ kind: 'secondary-17', strong: true }}
      />
    </CardMediaInfo>
  );
}
