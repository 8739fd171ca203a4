/** A growing amount. */
export interface Growth {
  /** Amount at the time `receivedAt`. */
  amount: number;
  /** Time of the server's response, in ms. */
  receivedAt: number;
  currency?: string;
  /** Increase in each period. */
  difference: number;
  /** In ms. */
  period: number;
}

/** Age at which a response is too old to calculate a prize fund from it, in ms. */
const MAX_RESPONSE_AGE = 5 * 60_000;

/** Newest growth of each tournament's prize fund, by tournament id. Shared by all places that show the fund. */
const growthByFund = new Map<string, Growth>();

/** Returns a jackpot's amount at `time`. It doesn't grow in the first period. */
export const getJackpotAmount = (time: number, growth: Growth) => addGrowth(countPeriods(time, growth) - 1, growth);

/**
 * Returns a prize fund's amount at `time`. A smaller amount from the server doesn't replace the shown one, except in
 * another currency or after a long time without a response, for example when the phone was asleep.
 */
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
