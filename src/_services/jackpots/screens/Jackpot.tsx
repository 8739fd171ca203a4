/*
 * Shows one jackpot as a card: its label in a chip, the provider's logo if there is one, and an
 * amount that keeps running. The time of the response comes from the store, so the amount is
 * counted from there and not from the moment of mounting.
 */
import { useSelector } from 'react-redux';
import { Chip } from '@/ui/chip';
import { RunningAmount } from '../RunningAmount';
import { getJackpotsReceivedAt } from '../selectors';
import { CardJackpot } from './CardJackpot';
import { getOperatorStyle } from './operatorStyles';

interface JackpotProps {
  label: string;
  currency?: string;
  /** In hundredths. */
  currentValue?: number;
  /** Increase per second, in hundredths. */
  difference?: number;
  operator?: string;
}

/** In hundredths per second. */
const DEFAULT_DIFFERENCE = 27;

/**
 * A `difference` of 0 is replaced as well as a missing one, because `||` is used: the amount then
 * grows by 27 hundredths, or 0.27, per second.
 */
export function Jackpot({ label, currency, currentValue = 0, difference, operator }: JackpotProps) {
  const { chipKind, Logo } = getOperatorStyle(operator);
  return (
    <CardJackpot badge={<Chip text={label} kind={chipKind} size="m" round />} icon={Logo && <Logo />}>
      <RunningAmount
        amount={currentValue}
        receivedAt={useSelector(getJackpotsReceivedAt)}
        difference={difference || DEFAULT_DIFFERENCE}
        currency={currency}
        hideCoins
        typographyStyles={{ size: 'lg', promo: 'card' }}
      />
    </CardJackpot>
  );
}
