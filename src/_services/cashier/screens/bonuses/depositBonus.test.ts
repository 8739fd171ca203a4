import { makeGift } from '@/testing/gift';
import { getDepositBonus, reachesDeposit } from './depositBonus';

const tier = (f: number, t: number, bonus: number, maxbonus?: number) => ({ f, t, bonus, maxbonus });
const one = [tier(10, 100, 50, 30)];
const overlapping = [tier(0, 100, 10, 100), tier(50, 200, 20, 100)];

it.each([
  ['percentage', one, 40, 20],
  ['percentage', one, 100, 30],
  ['percentage', one, 101, 0],
  ['percentage', overlapping, 60, 12],
  ['percentage', [tier(0, -1, 50)], 60, 0],
  ['fixed', [tier(20, -1, 15)], 5000, 15],
  ['fixed', [tier(20, -1, 15)], 19, 0],
])('a %s bonus with the tiers %j: a deposit of %d brings %d', (amount_type, deps, amount, bonus) => {
  expect(getDepositBonus(makeGift({ amount_type, deps }), amount)).toBe(bonus);
});

it.each([
  [1000, 10, true],
  [1000, 9.99, false],
  [0.07, 0.0007, true],
])('for a minimum deposit of %d hundredths, %d units are enough: %s', (deposit, amount, isEnough) => {
  expect(reachesDeposit(makeGift({ deposit }), amount)).toBe(isEnough);
});
