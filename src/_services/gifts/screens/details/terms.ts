import { ELanguage } from '@/core/init-data/codes';
import type { ActiveBonus } from '../../active-bonuses/records';
import { NO_LIMIT, orNoLimit } from '../../noLimit';
import type { DepositTier } from '../../records';
import type { Gift } from '../../types';
import type { Wording } from '../../wording';

/** A label and its value. */
export type Row = readonly [label: string, value: string];

/** What the deposit tiers of a gift, or of the bonus that it has become, say: for each tier its rows. */
export function describeTiers(gift: Gift, bonus: ActiveBonus | undefined, wording: Wording): Row[][] {
  const { deps: tiers, amount_type } = bonus ?? gift;
  const { wager_schema } = bonus ?? gift.wagering_setting;
  const table: Table = {
    needsDeposit: gift.deposit > 0,
    isBonus: Boolean(bonus),
    isPercentage: amount_type === 'percentage',
    isDelayed: wager_schema === 'delayed_bonus',
    hasFixedPercent: tiers.some(({ max_bet_type }) => max_bet_type === 'fixed_percent'),
    hasPenalty: tiers.some(({ penalty_type }) => penalty_type),
    hasPurge: tiers.some(({ penalty_type }) => penalty_type === 'purge'),
  };
  return tiers.map((tier) => describeTier(tier, table, wording));
}

type Table = Record<
  'needsDeposit' | 'isBonus' | 'isPercentage' | 'isDelayed' | 'hasFixedPercent' | 'hasPenalty' | 'hasPurge',
  boolean
>;

function describeTier(tier: DepositTier, table: Table, wording: Wording): Row[] {
  const { texts, money } = wording;
  const whole = (value: number) => money(value * 100);
  const rows: (Row | false)[] = [
    table.needsDeposit && [texts.Deposit, `${whole(tier.f)} - ${orNoLimit(tier.t, whole)}`],
    [texts.bonus, describeBonus(tier, table, wording)],
    table.isPercentage && [texts.MaxBonus, whole(tier.maxbonus)],
    !table.isDelayed && [texts.maxBonus, describeMaxWithdrawal(tier, wording)],
    [texts.wager, `x${tier.wager}`],
    [texts.bonusExpiry, String(tier.ttl)],
    tier.max_bet_amount !== 0 && [texts.maxBet, describeMaxBet(tier, table, wording)],
    (table.hasFixedPercent || table.hasPenalty) && [texts.penalty, describePenalty(tier, table, wording)],
  ];
  return rows.filter((row) => row !== false);
}

function describeBonus({ bonus, bonus_amount }: DepositTier, { isPercentage, isBonus }: Table, { money }: Wording) {
  if (isPercentage) return `${bonus} %`;
  return money(isBonus ? bonus_amount : bonus * 100);
}

/** The highest withdrawal from the bonus. */
function describeMaxWithdrawal(
  { active, cap, cap_percentage }: DepositTier,
  { texts: { bonus }, money, lang }: Wording,
) {
  if (!(cap > 0)) return NO_LIMIT;
  if (active) return money(cap);
  if (!cap_percentage) return money(cap * 100);
  const times = `x${cap / 100}`;
  return lang === ELanguage.ZH ? `${bonus} ${times}` : `${times} ${bonus}`;
}

function describeMaxBet(
  { max_bet_type, max_bet_amount }: DepositTier,
  { isDelayed }: Table,
  { texts, money }: Wording,
) {
  const share = (of: string) => `${max_bet_amount}% ${isDelayed ? '' : of}`;
  switch (max_bet_type) {
    case 'fixed':
      return money(max_bet_amount);
    case 'bonus':
      return share(texts.bonus);
    case 'bonus_dep':
      return share(texts.bonusDeposit);
    case 'fixed_percent':
      return NO_LIMIT;
    default:
      return '';
  }
}

/** The purge of one tier stands for all of them. */
function describePenalty(
  { penalty_amount, penalty_type }: DepositTier,
  { hasFixedPercent, hasPurge, isDelayed }: Table,
  { texts: { bonusOffer, bonusFund } }: Wording,
) {
  if (hasFixedPercent) return bonusOffer;
  if (hasPurge && !isDelayed) return bonusFund;
  return penalty_amount ? `${penalty_amount} ${penalty_type}` : penalty_type;
}
