import { randomUUID } from 'node:crypto';
import type { ActiveBonus } from '@/_services/gifts/active-bonuses/records';
import type { BonusHistoryItem } from '@/_services/gifts/bonus-history/records';
import type { Data } from '../../feature';
import { HOUR, utcText } from '../../time';
import { inCurrency, inWallet } from '../site/currencies';
import { MAX_BET, type Offer, type Reader, sportsSettings, tierRecords } from './offers';

/** A player's current or past bonus. Amounts are in hundredths of a euro. */
export interface Bonus {
  id: string;
  given: number;
  /** When bets began to count towards it. Undefined while it waits for an older bonus: it doesn't expire yet. */
  started?: number;
  amount: number;
  wager: number;
  wagered: number;
  hours: number;
  status: 'Active' | 'Wagered' | 'Cancelled' | 'Nulled';
  description: string;
  offer?: Offer;
  /** Paused: it doesn't expire yet. */
  isFrozen?: boolean;
}

export const targetOf = ({ amount, wager }: Bonus) => amount * wager;
export const endOf = ({ started = Date.now(), hours }: Bonus) => started + hours * HOUR;

/** Whether a bonus waits for an older one to end. */
export const isWaiting = ({ started, isFrozen }: Bonus) => !started && !isFrozen;

export const createBonus = (
  own: Pick<Bonus, 'amount' | 'wager' | 'hours' | 'description'> & Partial<Bonus>,
): Bonus => ({
  id: randomUUID(),
  given: Date.now(),
  wagered: 0,
  status: 'Active',
  ...own,
});

/** Sample bonuses: three active ones, and those of the last four months. */
export function sampleBonuses(offer?: Offer): Bonus[] {
  const now = Date.now();
  const ends = ['Wagered', 'Nulled', 'Wagered', 'Cancelled', 'Wagered'] as const;
  const past = Array.from({ length: 58 }, (_, index) => {
    const status = ends[index % ends.length] ?? 'Wagered';
    const amount = 500 + ((index * 7) % 11) * 450;
    const wager = 10 + (index % 4) * 5;
    const share = status === 'Wagered' ? 1 : ((index * 13) % 9) / 10;
    return createBonus({
      given: now - (2 + index * 2) * 24 * HOUR - index * 37 * 60_000,
      amount,
      wager,
      wagered: amount * wager * share,
      hours: 72,
      status,
      description: 'Weekend reload',
    });
  });
  return [
    createBonus({
      id: 'bonus-welcome',
      given: now - 30 * HOUR,
      started: now - 30 * HOUR,
      amount: 2_500,
      wager: 10,
      wagered: 18_000,
      hours: 168,
      description: 'Weekend reload',
      offer,
    }),
    createBonus({
      id: 'bonus-spins',
      given: now - 20 * HOUR,
      amount: 1_240,
      wager: 5,
      hours: 96,
      description: 'For our regulars',
    }),
    createBonus({
      id: 'bonus-friends',
      given: now - 3 * HOUR,
      amount: 2_000,
      wager: 15,
      hours: 72,
      description: 'Better together',
      isFrozen: true,
    }),
    ...past,
  ];
}

interface BonusReader extends Reader {
  /** Remaining amount of the current bonus in the wallet. */
  left: number;
}

/** The record for the list of active bonuses. Bets count towards the current one. */
export function activeRecord(one: Bonus, isCurrent: boolean, { currency, left, t }: BonusReader): Data {
  const money = (euros: number) => inWallet(euros, currency);
  const promised = (euros: number) => inCurrency(euros, currency);
  // `left` is infinite if the bonus is in another wallet.
  const gain = isCurrent && left < Infinity ? left - money(one.amount) : 0;
  return {
    bonustransaction: one.id,
    date: utcText(one.given),
    active: isCurrent,
    bonus_amount: money(one.amount),
    bets: Math.min(gain, 0),
    wins: Math.max(gain, 0),
    timestamp_till_end: endOf(one),
    freezed: Boolean(one.isFrozen) || !one.started,
    ttl: one.hours,
    wager: one.wager,
    wager_type: 'bonus',
    wager_target: money(targetOf(one)),
    wager_bets: -money(one.wagered),
    description: `&lt;p&gt;${t(one.description)}&lt;/p&gt;`,
    wagering_setting: one.offer?.wagering ?? 'welcome-wagering',
    wagering_setting_sports: one.offer?.countsOnSports
      ? { ...sportsSettings, branch_titles: [t('Football'), t('Tennis')], league_titles: [], event_titles: [] }
      : undefined,
    wager_schema: 'default',
    max_bet_type: 'fixed',
    max_bet_amount: promised(MAX_BET),
    cap: 0,
    amount_type: one.offer?.isFixed === false ? 'percentage' : 'fixed',
    deps:
      one.offer &&
      tierRecords(one.offer, promised).map((tier) => ({
        ...tier,
        active: true,
        bonus_amount: money(one.amount),
      })),
  } satisfies { [Field in keyof ActiveBonus]?: unknown };
}

export function historyRecord(one: Bonus, currency: string): Data {
  const money = (euros: number) => inWallet(euros, currency);
  return {
    date: utcText(one.given),
    // The app adds these hours to the date. A bonus that had to wait ends later.
    ttl: one.status === 'Active' ? Math.round((endOf(one) - one.given) / HOUR) : one.hours,
    amount: money(one.amount),
    currency,
    status: one.status,
    wager: one.wager,
    wager_target: money(targetOf(one)),
    wager_bets: -money(one.wagered),
    cap: 0,
    max_bet: inCurrency(MAX_BET, currency),
  } satisfies Partial<BonusHistoryItem>;
}
