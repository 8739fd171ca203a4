import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { AmountWithExchange, useAmount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getInitDataBaseCurrencySelector } from '@/core/init-data/selectors';

/** In the currency that the player's games count in, converted where the server names no amount for it. */
export function HighestBet({ highest }: { highest: Record<string, number> }): ReactNode {
  const currency = useSelector(getUserGameCurrencySelector) ?? '';
  const baseCurrency = useSelector(getInitDataBaseCurrencySelector) ?? '';
  const { getAmount } = useAmount();
  const own = highest[currency];
  if (own) return getAmount({ value: own * 100, currency });
  return (
    <AmountWithExchange
      value={(highest[baseCurrency] ?? 0) * 100}
      sourceCurrency={baseCurrency}
      destinationCurrency={currency}
    />
  );
}
