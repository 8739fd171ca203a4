/*
 * Checks the texts for the wagering share and the rebate, using partial game objects that are cast
 * to the full type.
 */
import type { LiveDealersGame } from '../types';
import { getRebate, getWagering } from './shares';

/**
 * The rows below change its operator or add gift overrides.
 */
const roulette = { allowed_with_bonus: true, wager: 1, use_bet_coverage: true, wager_range: [10, 100], operator: 'eg' };

it.each([
  ['29%', { allowed_with_bonus: true, wager: 0.29 }],
  ['29%', { allowed_with_bonus: true, wager: '0.295' }],
  ['—', { allowed_with_bonus: false, wager: 1 }],
  ['—', { allowed_with_bonus: true }],
  ['10-100%*', roulette],
  ['100%', { ...roulette, operator: 'marina' }],
  // Overrides for a gift
  ['5-50%*', { ...roulette, operator: 'marina', wager_list: { spring: { allowed_with_bonus: true, wager: 0.5 } } }],
  ['—', { ...roulette, wager_list: { spring: { allowed_with_bonus: false, wager: 1 } } }],
  ['10-100%*', { ...roulette, wager_list: { autumn: { allowed_with_bonus: false } } }],
])('counts %s of a bet towards wagering', (share, game) => {
  // Each row asks for the gift "spring", so the "autumn" override has no effect. The override of
  // 0.5 scales the bounds 10 and 100 to 5 and 50.
  expect(getWagering(game as LiveDealersGame, 'spring')).toBe(share);
});

it('formats the rebate without rounding', () => {
  expect([undefined, 0.07, 0.0025].map((bet_cashback) => getRebate({ bet_cashback } as LiveDealersGame))).toEqual([
    '0%',
    '7%',
    '0.25%',
  ]);
});
