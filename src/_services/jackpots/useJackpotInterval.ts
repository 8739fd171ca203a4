import { jackpotAt, prizeFundAt } from './runningFigures';
import { SECOND, useEachSecond } from './useEachSecond';

export interface JackpotIntervalOptions {
  /** The server also sends amounts as texts. */
  amount: number | string;
  /** When the amount arrived: whoever shows it counts from then, so that all show the same. */
  since: number;
  currency?: string;
  /** The growth in every period. */
  difference?: number | string;
  /** In milliseconds; 0 for a figure that stands still. */
  updatePeriod?: number;
  isFixedValue?: boolean;
  /** The id of a fund whose figure goes on from where it stands when a new amount is smaller. */
  notComeBackToSmallerValue?: string;
  /** A figure that nobody sees goes on growing, but isn't drawn. */
  isSeen?: () => boolean;
}

/** A money figure that runs between the server's updates. However fast it grows, it is drawn once a second. */
export function useJackpotInterval({
  amount,
  since,
  currency,
  difference,
  updatePeriod = SECOND,
  isFixedValue = false,
  notComeBackToSmallerValue: fund,
  isSeen = () => true,
}: JackpotIntervalOptions) {
  const isRunning = !isFixedValue && updatePeriod > 0;
  const second = useEachSecond(isRunning, isSeen);
  if (!isRunning) return readWhole(amount);

  const period = Math.max(updatePeriod, SECOND);
  const growth = {
    amount: readWhole(amount),
    since,
    currency,
    difference: (readWhole(difference) * period) / updatePeriod,
    period,
  };
  return fund ? prizeFundAt(second, fund, growth) : jackpotAt(second, growth);
}

function readWhole(value: number | string = 0) {
  const whole = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  return Number.isFinite(whole) ? whole : 0;
}
