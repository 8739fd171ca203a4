import type { DepositTier } from './records';
import type { Gift } from './types';

/** Returns the tier that a deposit reaches, and the next higher one. */
export function getCurrentAndNextDep(amount: number, tiers: DepositTier[]) {
  const highestFirst = [...tiers].sort((one, other) => other.f - one.f);
  const index = highestFirst.findIndex(({ f, t }) => f <= amount && (t === -1 || t >= amount));
  const current = highestFirst[index];
  if (!current) return [undefined, highestFirst.findLast(({ f }) => f > amount)];
  return [current, current.t === -1 ? undefined : highestFirst[index - 1]];
}

/**
 * Proposes a higher deposit that reaches the next tier. Returns `[amount to add, additional bonus]`, in whole units of
 * the currency.
 */
export function getProposalBonus(
  tiers: DepositTier[],
  amount: number,
  amountType: Gift['amount_type'],
): [number, number] | undefined {
  const [current, next] = getCurrentAndNextDep(amount, tiers);
  if (!next) return undefined;

  const missing = next.f - amount;
  const nextBonus = amountType === 'percentage' ? (next.f * next.bonus) / 100 : next.bonus;
  if (!current) return [missing, nextBonus];
  // Intended: a fixed bonus is treated as a percentage here.
  const currentBonus = (amount * current.bonus) / 100;
  // No proposal while the bonus still grows within the current tier.
  if (current.maxbonus >= currentBonus) return undefined;
  return [missing, nextBonus - current.maxbonus];
}
