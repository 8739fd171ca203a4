import { ELanguage } from '@/core/init-data/codes';
import { NO_LIMIT } from '../noLimit';
import type { Wording } from '../wording';
import type { ActiveBonus } from './records';

const isDelayed = ({ wager_schema }: ActiveBonus) => wager_schema === 'delayed_bonus';

/** What the wagering counts on. */
const baseOf = ({ wager_type }: ActiveBonus, { texts }: Wording) =>
  `(${wager_type === 'bonus' ? texts.bonus : texts.bonusDeposit})`;

export function describeRequirement(bonus: ActiveBonus, wording: Wording) {
  const base = baseOf(bonus, wording);
  return wording.lang === ELanguage.ZH ? `${base} x${bonus.wager}` : `${bonus.wager}x ${base}`;
}

/** The wager of bets on sports: each kind of coupon counts so many times. */
export function describeSportsRequirement(bonus: ActiveBonus, wording: Wording) {
  const multipliers = bonus.wagering_setting_sports?.settings.map(({ wager }) => wager).filter(Boolean);
  if (!multipliers?.length) return undefined;
  const low = Math.round(bonus.wager / Math.max(...multipliers));
  const high = Math.round(bonus.wager / Math.min(...multipliers));
  return `x${low}${low === high ? '' : ` - x${high}`} ${baseOf(bonus, wording)}`;
}

export function describeMaxBet(bonus: ActiveBonus, { texts, money }: Wording): [label: string, value: string] {
  const { max_bet_type, max_bet_amount } = bonus;
  const amount = money(max_bet_amount);
  if (isDelayed(bonus)) {
    const isLimited =
      max_bet_type === 'fixed_percent' ||
      (max_bet_amount > 0 && ['fixed', 'bonus', 'bonus_dep'].includes(max_bet_type));
    return [texts.maxCash, isLimited ? amount : NO_LIMIT];
  }
  const values: Partial<Record<string, string>> = {
    fixed: amount,
    bonus: `${amount} (${texts.bonus})`,
    bonus_dep: `${amount} (${texts.bonusDeposit})`,
  };
  return [texts.maxCashBonus, (max_bet_amount > 0 && values[max_bet_type]) || NO_LIMIT];
}

/** The highest withdrawal; a delayed bonus has none of its own. */
export function describeMaxWithdrawal(bonus: ActiveBonus, { texts, money }: Wording) {
  if (isDelayed(bonus)) return undefined;
  const { cap } = bonus;
  return [texts.maxBonus, cap === 0 ? NO_LIMIT : cap > 0 ? money(cap) : ''] as const;
}

export function describePenalty(bonus: ActiveBonus, { texts }: Wording) {
  const { penalty_type, penalty_amount, max_bet_type } = bonus;
  if (penalty_type === 'purge') return isDelayed(bonus) ? texts.bonus : texts.bonusFund;
  if (!penalty_type && max_bet_type !== 'fixed_percent') return texts.noPenalty;
  return penalty_amount > 0 ? String(penalty_amount) : penalty_type;
}
