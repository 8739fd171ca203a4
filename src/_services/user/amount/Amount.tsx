import { useSelector } from 'react-redux';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { AmountManager, breakAtSign } from '@/core/locale/AmountManager';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { Typography } from '@/ui/typography';
import { useAmount } from './useAmount';

interface AmountLook {
  /** In hundredths of the currency's unit. */
  value?: number | string | null;
  /** Whole units only. */
  hideCoins?: boolean;
  /** Without the currency's sign. */
  onlyValue?: boolean;
}

interface AmountProps extends AmountLook {
  /** The player's currency when it is not given. */
  currency?: string;
  /** For narrow places: an amount that is too long for its line breaks beside its sign. */
  breaks?: boolean;
}

/** An amount as a run of text: it stands inside a `Typography` and takes its look. */
export default function Amount({ value, currency, hideCoins, onlyValue = false, breaks }: AmountProps) {
  const { getAmount } = useAmount();
  const amount = getAmount({ value, currency, hideCoins, onlyValue });
  return <>{breaks ? breakAtSign(amount) : amount}</>;
}

interface AmountWithExchangeProps extends AmountLook {
  sourceCurrency: string;
  /** The player's currency when it is not given. */
  destinationCurrency?: string;
}

/** An amount in another currency than it was made in, at today's rate. Nothing shows while the rate isn't known. */
export function AmountWithExchange({
  value,
  sourceCurrency,
  destinationCurrency,
  hideCoins,
  onlyValue = false,
}: AmountWithExchangeProps) {
  const lang = useLang();
  const playersCurrency = useSelector(getLoggedUserCurrency);
  const currencySettings = useSelector(getCurrencySettingsSelector);
  const rates = useSelector(getExchangeRates);

  const currency = destinationCurrency || playersCurrency || '';
  const converted = toUserCurrency({
    ...rates,
    amount: Number(value || 0),
    source: sourceCurrency,
    destination: currency,
  });
  return (
    <Typography>
      {AmountManager.getIntNumberFormat({ value: converted, currency, lang, hideCoins, onlyValue, currencySettings })}
    </Typography>
  );
}
