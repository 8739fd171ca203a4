import { getProposalBonus } from './proposal';
import type { DepositTier } from './types';

const tier = (f: number, t: number, bonus: number, maxbonus: number): DepositTier => ({
  f,
  t,
  bonus,
  maxbonus,
  wager: 30,
  ttl: 72,
});
const percentage = [tier(10, 49, 100, 40), tier(200, -1, 50, 300), tier(50, 199, 100, 150)];
const fixed = [tier(10, 49, 15, 15), tier(50, -1, 60, 60)];

test.each<[string, number, [number, number] | undefined, DepositTier[] | undefined]>([
  ['percentage', 5, [5, 10], percentage],
  ['percentage', 30, undefined, percentage],
  ['percentage', 45, [5, 10], percentage],
  ['percentage', 49.5, [0.5, 50], percentage],
  ['percentage', 160, [40, -50], percentage],
  ['percentage', 250, undefined, percentage],
  ['percentage', 80, undefined, percentage.slice(0, 1)],
  ['fixed', 5, [5, 15], fixed],
  ['fixed', 20, undefined, fixed],
  ['fixed', 20, undefined, undefined],
])('for a %s bonus a deposit of %d proposes %j', (type, amount, proposal, tiers) => {
  expect(getProposalBonus(tiers, amount, type as 'fixed')).toEqual(proposal);
});
