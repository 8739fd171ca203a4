export interface Growth {
  /** Amount at the time `receivedAt`. */
  amount: number;
  /** In ms. */
  receivedAt: number;
  currency?: string;
  /** Increase in each period. */
  difference: number;
  /** In ms. */
  period: number;
}

/** In ms. */
const MAX_RESPONSE_AGE = 5 * 60_000;

/** Shared by all places that show a tournament's prize fund. */
const growthByFund = new Map<string, Growth>();

/** A jackpot doesn't grow in the first period. */
export const getJackpotAmount = (time: number, growth: Growth) => addGrowth(countPeriods(time, growth) - 1, growth);

/** The shown amount doesn't fall when the server sends a smaller one. */
export function getPrizeFundAmount(time: number, fundId: string, latest: Growth) {
  const stored = growthByFund.get(fundId);
  if (stored && stored.receivedAt >= latest.receivedAt) return getAmount(time, stored);

  const isRecent = stored && latest.receivedAt - stored.receivedAt <= MAX_RESPONSE_AGE;
  const shownAmount = isRecent && stored.currency === latest.currency ? getAmount(latest.receivedAt, stored) : 0;
  const growth = { ...latest, amount: Math.max(latest.amount, shownAmount) };
  growthByFund.set(fundId, growth);
  return getAmount(time, growth);
}

const getAmount = (time: number, growth: Growth) => addGrowth(countPeriods(time, growth), growth);

const countPeriods = (time: number, { receivedAt, period }: Growth) => Math.floor((time - receivedAt) / period);
const addGrowth = (periods: number, { amount, difference }: Growth) => amount + difference * Math.max(0, periods);
