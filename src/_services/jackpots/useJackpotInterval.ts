import { getJackpotAmount, getPrizeFundAmount } from './growth';
import { SECOND, useEachSecond } from './useEachSecond';

export interface JackpotIntervalOptions {
  amount: number | string;
  /** Time of the server's response, in ms. */
  receivedAt: number;
  currency?: string;
  /** Increase in each period. */
  difference?: number | string;
  /** Length of a period in ms. With 0, the amount doesn't grow. */
  updatePeriod?: number;
  isFixedValue?: boolean;
  /** Id of the tournament whose prize fund this is. */
  notComeBackToSmallerValue?: string;
  /** While it returns false, the component doesn't rerender. */
  isVisible?: () => boolean;
}

/** Returns an amount that grows between the server's updates. */
export function useJackpotInterval({
  amount,
  receivedAt,
  currency,
  difference,
  updatePeriod = SECOND,
  isFixedValue = false,
  notComeBackToSmallerValue: fundId,
  isVisible = () => true,
}: JackpotIntervalOptions) {
  const isRunning = !isFixedValue && updatePeriod > 0;
  const now = useEachSecond(isRunning, isVisible);
  if (!isRunning) return toNumber(amount);

  // The component rerenders once a second, so shorter periods are combined.
  const period = Math.max(updatePeriod, SECOND);
  const growth = {
    amount: toNumber(amount),
    receivedAt,
    currency,
    difference: (toNumber(difference) * period) / updatePeriod,
    period,
  };
  return fundId ? getPrizeFundAmount(now, fundId, growth) : getJackpotAmount(now, growth);
}

function toNumber(value: number | string = 0) {
  const number = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  return Number.isFinite(number) ? number : 0;
}
