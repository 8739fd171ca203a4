import type { Gift } from '@/_services/gifts/types';
import { toHundredths } from '@/core/language/hundredths';

/** Returns the gift's tier for an amount in whole units. If tiers overlap, the last one applies. */
export const getCurrentDep = ({ deps }: Gift, amount: number) =>
  deps.findLast(({ f, t }) => f <= amount && (t === -1 || amount <= t));

export function getDepositBonus(gift: Gift | undefined, amount: number) {
  const tier = gift && getCurrentDep(gift, amount);
  if (gift?.amount_type === 'fixed') return tier?.bonus ?? 0;
  if (!tier || gift.amount_type !== 'percentage') return 0;
  return Math.min((amount * tier.bonus) / 100, tier.maxbonus);
}

/** Compares an amount in whole units with the gift's minimum deposit, which is in hundredths. */
export const reachesDeposit = ({ deposit }: Gift, amount: number) => toHundredths(amount) >= deposit;
