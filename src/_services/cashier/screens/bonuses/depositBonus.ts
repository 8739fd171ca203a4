import type { Gift } from '@/_services/gifts/types';

/** The tier that holds an amount; where tiers overlap, the later one counts. All in whole units. */
export const getCurrentDep = ({ deps }: Gift, amount: number) =>
  deps.findLast(({ f, t }) => f <= amount && (t === -1 || amount <= t));

/** What a deposit brings on top. */
export function getDepositBonus(gift: Gift | undefined, amount: number) {
  const tier = gift && getCurrentDep(gift, amount);
  if (gift?.amount_type === 'fixed') return tier?.bonus ?? 0;
  if (!tier || gift?.amount_type !== 'percentage') return 0;
  return Math.min((amount * tier.bonus) / 100, tier.maxbonus);
}

/** An additional gift asks for a deposit in hundredths. */
export const reachesDeposit = ({ deposit }: Gift, amount: number) => amount >= deposit / 100;
