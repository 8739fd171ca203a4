import type { DepositTier } from './records';
import type { Gift } from './types';

/** Returns the tier for a deposit, and the next higher one. */
export function getCurrentAndNextDep(
  amount: number,
  tiers: DepositTier[],
): [current: DepositTier | undefined, next: DepositTier | undefined] {
  const highestFirst = [...tiers].sort((one, other) => other.f - one.f);
  const index = highestFirst.findIndex(({ f, t }) => f <= amount && (t === -1 || t >= amount));
  const current = highestFirst[index];
  if (!current) return [undefined, highestFirst.findLast(({ f }) => f > amount)];
  return [current, current.t === -1 ? undefined : highestFirst[index - 1]];
}

/** Proposes a higher deposit that reaches the next tier. All amounts are in whole units of the currency. */
export function getProposalBonus(
  tiers: DepositTier[],
  amount: number,
  amountType: Gift['amount_type'],
): [missingDeposit: number, additionalBonus: number] | undefined {
  const [current, next] = getCurrentAndNextDep(amount, tiers);
  if (!next) return undefined;
  const isPercentage = amountType === 'percentage';
  const missingDeposit = next.f - amount;
  const nextBonus = isPercentage ? Math.min((next.f * next.bonus) / 100, next.maxbonus) : next.bonus;
  if (!current) return [missingDeposit, nextBonus];
  // Below the current tier's maximum, a higher deposit raises the bonus anyway, so nothing is proposed.
  // This check counts `bonus` as a percentage, even if it is a fixed amount.
  const exceedsMaximum = (amount * current.bonus) / 100 > current.maxbonus;
  const currentBonus = isPercentage ? current.maxbonus : current.bonus;
  return exceedsMaximum ? [missingDeposit, nextBonus - currentBonus] : undefined;
}
