import type { DepositTier } from './records';
import type { Gift } from './types';

/** The tier that a deposit reaches, and the one above it. */
export function getCurrentAndNextDep(amount: number, tiers: DepositTier[]) {
  const fromTop = [...tiers].sort((one, other) => other.f - one.f);
  const position = fromTop.findIndex(({ f, t }) => f <= amount && (t === -1 || t >= amount));
  const current = fromTop[position];
  if (!current) return [undefined, fromTop.findLast(({ f }) => f > amount)];
  return [current, current.t === -1 ? undefined : fromTop[position - 1]];
}

/** How much more to deposit, and how much more bonus that brings. All in whole units. */
export function getProposalBonus(
  tiers: DepositTier[],
  amount: number,
  amountType: Gift['amount_type'],
): [number, number] | undefined {
  const [current, next] = getCurrentAndNextDep(amount, tiers);
  if (!next) return undefined;

  const missing = next.f - amount;
  if (!current) return [missing, amountType === 'percentage' ? (next.f * next.bonus) / 100 : next.bonus];
  if (current.maxbonus >= (amount * current.bonus) / 100) return undefined;
  return [missing, (next.f * next.bonus) / 100 - current.maxbonus];
}
