import { useJackpotInterval } from '@/_services/jackpots/useJackpotInterval';
import { useAmount } from '@/ui/amount';
import { Chip } from '@/ui/chip';
import { Odometr } from '@/ui/odometr';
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
  const { getAmount } = useAmount();
  const value = useJackpotInterval({ amount: currentValue, difference: difference || USUAL_GROWTH });
  const { chipKind, Logo } = lookOf(operator);
  return (
    <CardJackpot badge={<Chip text={label} kind={chipKind} size="m" round />} icon={Logo && <Logo />}>
      <Odometr
        center
        value={getAmount({ value, currency, hideCoins: true })}
        typographyStyles={{ size: 'lg', promo: 'card' }}
      />
    </CardJackpot>
  );
}
