/*
 * Checks `getProposalBonus` with a table of deposits against percentage and fixed tiers, including
 * gaps between tiers, a missing higher tier and an empty list.
 */
import { makeGift } from '@/testing/gift';
import { getProposalBonus } from './proposal';
import type { DepositTier } from './records';

const tiers = (...ranges: [f: number, t: number, bonus: number, maxbonus: number][]) =>
  makeGift({ deps: ranges.map(([f, t, bonus, maxbonus]) => ({ f, t, bonus, maxbonus })) }).deps;
/**
 * Deliberately out of order, since `getCurrentAndNextDep` has to sort the tiers itself.
 */
const percentage = tiers([10, 49, 100, 40], [200, -1, 50, 300], [50, 199, 100, 150]);
const fixed = tiers([10, 49, 15, 15], [50, 199, 60, 60], [200, -1, 90, 90]);
/** At the start of the second tier, the percentage already exceeds the maximum. */
const lowMaximum = tiers([10, 49, 100, 20], [50, -1, 100, 30]);
/** Fixed bonuses need no maximum. */
const withoutMaximum = tiers([10, 49, 15, 0], [50, -1, 60, 0]);

// Each row holds the bonus type, the deposit, the expected result and the tiers. For 45 in
// `percentage`, 100% would give 45, above the maximum of 40. The next tier starts at 50 and gives
// 50, so 5 more brings 10 more.
test.each<[string, number, [number, number] | undefined, DepositTier[]]>([
  ['percentage', 5, [5, 10], percentage],
  ['percentage', 30, undefined, percentage],
  ['percentage', 45, [5, 10], percentage],
  ['percentage', 49.5, [0.5, 50], percentage],
  ['percentage', 160, [40, -50], percentage],
  ['percentage', 250, undefined, percentage],
  ['percentage', 80, undefined, percentage.slice(0, 1)],
  ['percentage', 5, [5, 10], lowMaximum],
  ['percentage', 40, [10, 10], lowMaximum],
  ['fixed', 5, [5, 15], fixed],
  ['fixed', 20, undefined, fixed],
  ['fixed', 150, [50, 30], fixed],
  ['fixed', 20, [30, 45], withoutMaximum],
  ['fixed', 20, undefined, []],
])('for a %s bonus and a deposit of %d returns %j', (type, amount, proposal, tiers) => {
  expect(getProposalBonus(tiers, amount, type as 'fixed')).toEqual(proposal);
});
