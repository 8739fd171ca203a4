import { useSelector } from 'react-redux';
import { RunningAmount } from '@/_services/jackpots/RunningAmount';
import { getJackpotsSince } from '@/_services/jackpots/selectors';
import { Chip } from '@/ui/chip';
import { CardJackpot } from './CardJackpot';
import { lookOf } from './operatorLooks';

interface JackpotProps {
  label: string;
  currency?: string;
  /** Both in hundredths. */
  currentValue?: number;
  difference?: number;
  operator?: string;
}

/** What a jackpot grows by each second when the server doesn't say. */
const USUAL_GROWTH = 27;

/** One running jackpot. */
export function Jackpot({ label, currency, currentValue = 0, difference, operator }: JackpotProps) {
  const { chipKind, Logo } = lookOf(operator);
  return (
    <CardJackpot badge={<Chip text={label} kind={chipKind} size="m" round />} icon={Logo && <Logo />}>
      <RunningAmount
        amount={currentValue}
        since={useSelector(getJackpotsSince)}
        difference={difference || USUAL_GROWTH}
        currency={currency}
        hideCoins
        typographyStyles={{ size: 'lg', promo: 'card' }}
      />
    </CardJackpot>
  );
}
