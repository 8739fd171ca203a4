import { useSelector } from 'react-redux';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { Typography, Untranslated } from '@/ui/typography';
import { getLoggedUserCurrency } from '../selectors';
import { useAmount } from './useAmount';

interface AmountFormatProps {
  /** In hundredths of the currency unit. */
  value?: number | string | null;
  hideCoins?: boolean;
  /** Hides the currency symbol. */
  onlyValue?: boolean;
}

export interface AmountProps extends AmountFormatProps {
  /** Defaults to the player's currency. */
  currency?: string;
  /** Allows a line break between amount and symbol. */
  canWrap?: boolean;
}

/** Renders plain text, so use it inside a `Typography`. */
export default function Amount({ canWrap, ...format }: AmountProps) {
  const amount = useAmount().getAmount(format);
  return <Untranslated>{canWrap ? allowBreakBeforeCurrency(amount) : amount}</Untranslated>;
}

interface AmountWithExchangeProps extends AmountFormatProps {
  sourceCurrency: string;
  destinationCurrency?: string;
}

export function AmountWithExchange({ value, sourceCurrency, destinationCurrency, ...format }: AmountWithExchangeProps) {
  const playersCurrency = useSelector(getLoggedUserCurrency);
  const rates = useSelector(getExchangeRates);
  const currency = destinationCurrency || playersCurrency || '';
  const converted = toUserCurrency({
    ...rates,
    amount: Number(value || 0),
    source: sourceCurrency,
    destination: currency,
  });
  return (
    <Typography>{!Number.isNaN(converted) && <Amount {...format} value={converted} currency={currency} />}</Typography>
  );
}
