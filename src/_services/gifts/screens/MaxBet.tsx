import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { AmountWithExchange, useAmount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getInitDataBaseCurrencySelector } from '@/core/init-data/selectors';

/** Maximum bet in the currency of the player's games. Converted if the server has no amount for that currency. */
export function MaxBet({ amounts }: { amounts: Record<string, number> }): ReactNode {
  const currency = useSelector(getUserGameCurrencySelector) ?? '';
  const baseCurrency = useSelector(getInitDataBaseCurrencySelector) ?? '';
  const { getAmount } = useAmount();
  const amount = amounts[currency];
  if (amount) return getAmount({ value: amount * 100, currency });
  return (
    <AmountWithExchange
      value={(amounts[baseCurrency] ?? 0) * 100}
      sourceCurrency={baseCurrency}
      destinationCurrency={currency}
    />
  );
}
