/*
 * Checks the texts for the terms of a bonus and the percentage wagered. Messages are replaced by
 * their own names and amounts by a plain euro format, so the expected values show which message
 * was chosen, whatever the language. Ordinary and delayed bonuses are compared where their rules
 * differ.
 */
import type { useGiftMessages } from '../messages';
import { getWagered } from '../wagering';
import type { Wording } from '../wording';
import { type ActiveBonus, activeBonus } from './records';
import {
  describeMaxBet,
  describeMaxWithdrawal,
  describePenalty,
  describeRequirement,
  describeSportsRequirement,
} from './terms';

/**
 * Returns the name of whichever property is read, so `texts.maxCash` is "maxCash".
 */
const texts = new Proxy({}, { get: (_, name) => name }) as ReturnType<typeof useGiftMessages>;
/**
 * Amounts are in hundredths, so 500 becomes "€5".
 */
const wording: Wording = { texts, formatAmount: (value = 0) => `€${value / 100}` };

/**
 * Goes through the real reader, which fills in the fields a test leaves out. `own` is spread last
 * to override the basic terms, and its loose type admits partial or undefined values.
 */
const bonus = (own: Partial<Record<keyof ActiveBonus, unknown>>) =>
  activeBonus({ bonustransaction: 'bonus', wager: 30, wager_type: 'bonus', ...own });
const delayed = { wager_schema: 'delayed_bonus' };

// The last two columns are the results for an ordinary and a delayed bonus. They part at
// `fixed_percent`, which limits only a delayed bonus, even with an amount of 0.
it.each<[max_bet_type: string | undefined, max_bet_amount: number | undefined, value: string, ofDelayed: string]>([
  ['fixed', 500, '€5', '€5'],
  ['bonus', 500, '€5 (bonus)', '€5'],
  ['bonus_dep', 500, '€5 (bonusDeposit)', '€5'],
  ['other', 500, '∞', '∞'],
  ['fixed', 0, '∞', '∞'],
  ['bonus', undefined, '∞', '∞'],
  ['fixed_percent', 500, '∞', '€5'],
  ['fixed_percent', 0, '∞', '€0'],
])('describes a maximum bet of type %s and amount %s', (type, max_bet_amount, value, ofDelayed) => {
  const own = { max_bet_type: type, max_bet_amount };
  expect(describeMaxBet(bonus(own), wording)).toEqual(['maxCashBonus', value]);
  expect(describeMaxBet(bonus({ ...own, ...delayed }), wording)).toEqual(['maxCash', ofDelayed]);
});

// A missing cap equals 0, which means no limit, while a negative one leaves the value empty.
it.each([
  [{ cap: 5000 }, ['maxBonus', '€50']],
  [{ cap: 0 }, ['maxBonus', '∞']],
  [{ cap: -1 }, ['maxBonus', '']],
  [{}, ['maxBonus', '∞']],
  [{ cap: 5000, ...delayed }, undefined],
])('describes the maximum withdrawal with %j', (own, expected) => {
  expect(describeMaxWithdrawal(bonus(own), wording)).toEqual(expected);
});

// Without an amount, the type itself is shown, which is empty in the last case.
it.each<[Partial<ActiveBonus>, string]>([
  [{}, 'noPenalty'],
  [{ penalty_type: 'purge', penalty_amount: 20 }, 'bonusFund'],
  [{ penalty_type: 'purge', ...delayed }, 'bonus'],
  [{ penalty_type: 'percent', penalty_amount: 20 }, '20'],
  [{ penalty_type: 'percent' }, 'percent'],
  [{ max_bet_type: 'fixed_percent', penalty_amount: 20 }, '20'],
  [{ max_bet_type: 'fixed_percent', penalty_amount: 0 }, ''],
])('the penalty with %j', (own, expected) => expect(describePenalty(bonus(own), wording)).toBe(expected));

it('describes the wagering in the order of the language, and for sports with the multipliers of coupons', () => {
  expect(describeRequirement(bonus({}), wording)).toBe('30x (bonus)');
  expect(describeRequirement(bonus({ wager_type: undefined }), { ...wording, lang: 'zh' })).toBe('(bonusDeposit) x30');

  const sports = (...wagers: number[]) =>
    bonus({
      wagering_setting_sports: {
        settings: wagers.map((wager) => ({ wager, number: 1, number_to: 2, coeff_from: 1, coeff_to: 2 })),
      },
    });
  // The largest multiplier gives the lowest requirement: 30 / 3 = 10 and 30 / 2 = 15.
  expect(describeSportsRequirement(sports(2, 3), wording)).toBe('x10 - x15 (bonus)');
  // The 0 is left out, as dividing by it would give an infinite requirement. Equal ends are shown
  // once.
  expect(describeSportsRequirement(sports(3, 3, 0), wording)).toBe('x10 (bonus)');
  expect(describeSportsRequirement(sports(), wording)).toBeUndefined();
  expect(describeSportsRequirement(bonus({ wagering_setting_sports: {} }), wording)).toBeUndefined();
});

// 33.5 percent rounds up to 34. A target of 0 counts as fully wagered, unless the bets and the
// multiplier are 0 too.
it.each([
  [{ wager_bets: -3350, wager_target: 10_000, wager: 5 }, 34],
  [{ wager_bets: -3333, wager_target: 10_000, wager: 5 }, 33],
  [{ wager_bets: -500, wager_target: 0, wager: 0 }, 100],
  [{ wager_bets: 0, wager_target: 0, wager: 5 }, 100],
  [{ wager_bets: 0, wager_target: 0, wager: 0 }, 0],
])('%j is wagered by %d%%', (own, percent) => expect(getWagered(own).percent).toBe(percent));
