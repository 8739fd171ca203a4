import { useJackpotInterval } from '@/_services/jackpots/useJackpotInterval';
import { useAmount } from '@/ui/amount';
import { CardMediaInfo } from '@/ui/card';
import { Odometr } from '@/ui/odometr';

interface CasinoCardJackpotProps {
  /** Both in hundredths of `currency`. */
  jackpot: number | string;
  difference?: number | string;
  currency: string;
  /** Milliseconds between the ticks. */
  updatePeriod: number;
}

/** A jackpot that runs over the lower edge of a game's picture. It redraws nothing but itself. */
export function CasinoCardJackpot({ jackpot, difference, currency, updatePeriod }: CasinoCardJackpotProps) {
  const { getAmount } = useAmount();
  const value = useJackpotInterval({ amount: jackpot, difference, updatePeriod });
  return (
    <CardMediaInfo size="s">
      <Odometr
        center
        value={getAmount({ value, currency })}
        typographyStyles={{ kind: 'secondary-17', strong: true }}
      />
    </CardMediaInfo>
  );
}
