import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import type { BetLimits } from '../records';

/** Formats a table's lowest and highest bet in the player's game currency. Undefined if there are none. */
export function useTableLimits(betLimits: BetLimits | undefined, { isCompact = false } = {}) {
  const { getAmount } = useAmount();
  const currency = useSelector(getUserGameCurrencySelector);
  const limit = currency ? betLimits?.[currency] : undefined;
  // Without ".00" the limits also fit in a row with the number of players in currencies with long amounts.
  const format = (value: number) =>
    getAmount({ value, currency, isCompact, hideCoins: !isCompact && value % 100 === 0 });
  return limit && [limit.min, limit.max].map(format).join(' - ');
}
