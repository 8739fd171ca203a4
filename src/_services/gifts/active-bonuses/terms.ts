import { ELanguage } from '@/core/init-data/codes';
import { NO_LIMIT } from '../noLimit';
import type { Wording } from '../wording';
import type { ActiveBonus } from './records';

const isDelayed = ({ wager_schema }: ActiveBonus) => wager_schema === 'delayed_bonus';

/** Names the amount that the wager multiplier applies to, such as "(Bonus)". */
const getWagerBase = ({ wager_type }: ActiveBonus, { texts }: Wording) =>
  `(${wager_type === 'bonus' ? texts.bonus : texts.bonusDeposit})`;

/** Returns the wagering requirement, such as "35x (Bonus)". */
export function describeRequirement(bonus: ActiveBonus, wording: Wording) {
  const base = getWagerBase(bonus, wording);
  return wording.lang === ELanguage.ZH ? `${base} x${bonus.wager}` : `${bonus.wager}x ${base}`;
}

/** Returns the requirement for the bets that count most and least, such as "x20 - x50 (Bonus)". */
export function describeSportsRequirement(bonus: ActiveBonus, wording: Wording) {
  const betWeights = bonus.wagering_setting_sports?.settings.map(({ wager }) => wager).filter(Boolean);
  if (!betWeights?.length) return undefined;
  const low = Math.round(bonus.wager / Math.max(...betWeights));
  const high = Math.round(bonus.wager / Math.min(...betWeights));
  return `x${low}${low === high ? '' : ` - x${high}`} ${getWagerBase(bonus, wording)}`;
}

export function describeMaxBet(bonus: ActiveBonus, { texts, formatAmount }: Wording): [label: string, value: string] {
  const { max_bet_type, max_bet_amount } = bonus;
  const amount = formatAmount(max_bet_amount);
  if (isDelayed(bonus)) {
    // `fixed_percent` is a limit even if the amount is 0.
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

export function describeMaxWithdrawal(bonus: ActiveBonus, { texts, formatAmount }: Wording) {
  if (isDelayed(bonus)) return undefined;
  const { cap } = bonus;
  if (cap === 0) return [texts.maxBonus, NO_LIMIT] as const;
  // A negative amount isn't shown, only the label.
  return [texts.maxBonus, cap > 0 ? formatAmount(cap) : ''] as const;
}

/** Returns what the player loses by breaking the terms, such as "Bonus" or a number (an amount or a percentage). */
export function describePenalty(bonus: ActiveBonus, { texts }: Wording) {
  const { penalty_type, penalty_amount, max_bet_type } = bonus;
  if (penalty_type === 'purge') return isDelayed(bonus) ? texts.bonus : texts.bonusFund;
  // With `fixed_percent` there is always a penalty.
  if (!penalty_type && max_bet_type !== 'fixed_percent') return texts.noPenalty;
  return penalty_amount > 0 ? String(penalty_amount) : penalty_type;
}
