import { type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { MAX_TEXT_SCALE, Typography, typeScale, Untranslated, useTextScale } from '@/ui/typography';
import { getLoggedUserCurrency } from '../selectors';
import { useAmount } from './useAmount';

interface AmountFormatProps {
  /** In hundredths of the currency unit. */
  value?: number | string | null;
  hideCoins?: boolean;
  /** Hides the currency symbol. */
  onlyValue?: boolean;
}

interface AmountProps extends AmountFormatProps {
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

/** Font size at which the narrowest column has room for one digit, as a part of the window's width. */
const COLUMN_FONT_SIZE = 0.375;

/** For table columns. A long number gets smaller, since it would otherwise break between two digits. */
export function ColumnAmount({ style, ...format }: Omit<AmountProps, 'canWrap'> & { style?: StyleProp<TextStyle> }) {
  const amount = allowBreakBeforeCurrency(useAmount().getAmount(format));
  // Separators are half as wide as digits.
  const lengths = amount.split(' ').map((part) => (part.length + part.replace(/[.,\s]/g, '').length) / 2);
  const scale = Math.min(useTextScale(), MAX_TEXT_SCALE);
  const maxFontSize = (useWindowDimensions().width * COLUMN_FONT_SIZE) / (Math.max(...lengths) * scale);
  return (
    <Typography size="sm" style={[{ fontSize: Math.min(maxFontSize, typeScale.sm.fontSize) }, style]}>
      <Untranslated>{amount}</Untranslated>
    </Typography>
  );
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
