import { useSelector } from 'react-redux';
import { Amount, AmountWithExchange } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getInitDataBaseCurrencySelector } from '@/core/init-data/selectors';

/** Maximum bet in the currency of the player's games. Converted if the server has no amount for that currency. */
export function MaxBet({ amounts }: { amounts: Record<string, number> }) {
  const currency = useSelector(getUserGameCurrencySelector) ?? '';
  const baseCurrency = useSelector(getInitDataBaseCurrencySelector) ?? '';
  const amount = amounts[currency];
  if (amount) return <Amount value={amount * 100} currency={currency} />;
  return (
    <AmountWithExchange
      value={(amounts[baseCurrency] ?? 0) * 100}
      sourceCurrency={baseCurrency}
      destinationCurrency={currency}
    />
  );
}
