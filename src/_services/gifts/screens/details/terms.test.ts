/*
 * Checks how `describeTiers` turns deposit tiers into labelled rows: their order, their formats,
 * and which ones are left out. The helpers build a gift from a complete sample tier, so a test
 * names just the values it changes. Texts stand for themselves and amounts use a simple euro
 * format, which keeps the expected strings independent of translations and currency settings.
 */
import { type GiftParts, makeGift } from '@/testing/gift';
import { type ActiveBonus, activeBonus } from '../../active-bonuses/records';
import type { useGiftMessages } from '../../messages';
import type { DepositTier } from '../../records';
import type { Gift } from '../../types';
import { describeTiers } from './terms';

// Each text is its own key, so that rows can be found by the key of their label.
const labels = ['Deposit', 'bonus', 'MaxBonus', 'maxBonus', 'wager', 'bonusExpiry', 'maxBet', 'penalty'];
/**
 * Texts that show up inside values, as in "20% bonusDeposit", and not as labels.
 */
const notes = ['bonusDeposit', 'bonusOffer', 'bonusFund'];
/**
 * The cast is needed because the object holds just the texts listed above. Another text used by
 * `describeTiers` would come out as undefined until it is added to one of the lists.
 */
const texts = Object.fromEntries([...labels, ...notes].map((name) => [name, name])) as unknown as ReturnType<
  typeof useGiftMessages
>;
/**
 * Amounts are expected in hundredths, so 1250 becomes "€12.5". The tier's `f` of 10 must therefore
 * arrive here as 1000 to read "€10".
 */
const wording = { texts, formatAmount: (value = 0) => `€${value / 100}` };

const tier = { f: 10, t: 49, bonus: 100, maxbonus: 40, wager: 30, ttl: 72 };
/**
 * Later spreads win: each partial tier overrides the sample, and `own` overrides the gift's
 * defaults, including `deposit` and `deps`.
 */
const gift = (tiers: Partial<DepositTier>[], own: GiftParts = {}) =>
  makeGift({ deposit: 1000, amount_type: 'percentage', deps: tiers.map((one) => ({ ...tier, ...one })), ...own });
const delayed = { wagering_setting: { wager_schema: 'delayed_bonus' } };

/**
 * Turns each tier's rows into an object for lookup by label. The order gets lost, so the test for
 * it calls `describeTiers` directly. A row that was left out reads as undefined.
 */
const getRows = (one: Gift, bonus?: ActiveBonus, lang = 'en') =>
  describeTiers(one, bonus, { ...wording, lang }).map((rows) => Object.fromEntries(rows));

it('lists the terms of a tier in order, without missing ones', () => {
  expect(describeTiers(gift([{}]), undefined, wording)).toEqual([
    [
      ['Deposit', '€10 - €49'],
      ['bonus', '100 %'],
      ['MaxBonus', '€40'],
      ['maxBonus', '∞'],
      ['wager', 'x30'],
      ['bonusExpiry', '72'],
    ],
  ]);
  // With no deposit, a fixed amount and the delayed schema, three rows disappear: `Deposit`,
  // `MaxBonus` and `maxBonus`.
  const free = getRows(gift([{ bonus: 5 }], { deposit: 0, amount_type: 'fixed', ...delayed }));
  expect(free).toEqual([{ bonus: '€5', wager: 'x30', bonusExpiry: '72' }]);
});

// Each case overrides the sample tier and, in the fourth place, the gift. An upper limit of -1
// means none. A `cap` is in whole units, so 50 gives "€50", but in hundredths with `active`, where
// 5000 gives the same. As a percentage, 300 reads "x3 bonus" and 0 means no limit.
it.each<[row: string, value: string | undefined, tier: Partial<DepositTier>, own?: GiftParts]>([
  ['Deposit', '€10 - ∞', { t: -1 }],
  ['maxBonus', '€50', { cap: 50 }],
  ['maxBonus', '€50', { cap: 5000, active: true }],
  ['maxBonus', 'x3 bonus', { cap: 300, cap_percentage: true }],
  ['maxBonus', '∞', { cap: 0, cap_percentage: true }],
  ['maxBet', undefined, { max_bet_type: 'fixed', max_bet_amount: 0 }],
  ['maxBet', '€5', { max_bet_type: 'fixed', max_bet_amount: 500 }],
  ['maxBet', '20% bonus', { max_bet_type: 'bonus', max_bet_amount: 20 }],
  ['maxBet', '20% ', { max_bet_type: 'bonus', max_bet_amount: 20 }, delayed],
  ['maxBet', '20% bonusDeposit', { max_bet_type: 'bonus_dep', max_bet_amount: 20 }],
  ['maxBet', '∞', { max_bet_type: 'fixed_percent', max_bet_amount: 20 }],
  ['penalty', '10 percent', { penalty_type: 'percent', penalty_amount: 10 }],
  ['penalty', 'percent', { penalty_type: 'percent' }],
  ['penalty', 'bonusFund', { penalty_type: 'purge' }],
  ['penalty', 'purge', { penalty_type: 'purge' }, delayed],
  ['penalty', 'bonusOffer', { penalty_type: 'purge', max_bet_type: 'fixed_percent' }],
])('"%s" is %s for %j', (row, value, own, ofGift = {}) => {
  expect(getRows(gift([own], ofGift))[0]?.[row]).toBe(value);
});

// The first tier has no penalty of its own and still shows the one from the second.
it('shows the penalty of one tier for all of them', () => {
  const tiers = getRows(gift([{}, { penalty_type: 'purge' }]));
  expect(tiers.map(({ penalty }) => penalty)).toEqual(['bonusFund', 'bonusFund']);
});

it('uses the terms of the active bonus, but the deposit of the gift', () => {
  const bonus = activeBonus({ bonustransaction: '1', amount_type: 'fixed', deps: [{ ...tier, bonus_amount: 1250 }] });
  // The gift has two tiers and the bonus one, and a single tier comes out: the tiers are the
  // bonus's. Its `bonus_amount` of 1250 is in hundredths and replaces the sample's `bonus` of 100.
  expect(getRows(gift([{}, {}], delayed), bonus)).toEqual([expect.objectContaining({ bonus: '€12.5', maxBonus: '∞' })]);
  // The bonus's tier still has the range from 10 to 49, yet the row goes, because the gift's own
  // `deposit` of 0 decides.
  expect(getRows(gift([{}], { deposit: 0 }), bonus)[0]).not.toHaveProperty('Deposit');
});

it('writes a multiple of the bonus in the order of the language', () => {
  // A cap of 150 percent is 1.5 times the bonus. Chinese puts the word before the factor, while
  // English has "x3 bonus" in the cases above.
  expect(getRows(gift([{ cap: 150, cap_percentage: true }]), undefined, 'zh')[0]?.maxBonus).toBe('bonus x1.5');
});
