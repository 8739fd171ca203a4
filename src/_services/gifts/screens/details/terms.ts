import { ELanguage } from '@/core/init-data/codes';
import type { ActiveBonus } from '../../active-bonuses/records';
import { formatLimit, NO_LIMIT } from '../../noLimit';
import type { DepositTier } from '../../records';
import type { Gift } from '../../types';
import type { Wording } from '../../wording';

export type Row = readonly [label: string, value: string];

export function describeTiers(gift: Gift, bonus: ActiveBonus | undefined, wording: Wording): Row[][] {
  const { deps: tiers, amount_type } = bonus ?? gift;
  const { wager_schema } = bonus ?? gift.wagering_setting;
  const terms: Terms = {
    needsDeposit: gift.deposit > 0,
    isActivated: Boolean(bonus),
    isPercentage: amount_type === 'percentage',
    isDelayed: wager_schema === 'delayed_bonus',
    // With `fixed_percent`, a bet that is too high costs the player the offer.
    canLoseOffer: tiers.some(({ max_bet_type }) => max_bet_type === 'fixed_percent'),
    hasPenalty: tiers.some(({ penalty_type }) => penalty_type),
    canLoseFunds: tiers.some(({ penalty_type }) => penalty_type === 'purge'),
  };
  return tiers.map((tier) => describeTier(tier, terms, wording));
}

type Terms = Record<
  'needsDeposit' | 'isActivated' | 'isPercentage' | 'isDelayed' | 'canLoseOffer' | 'hasPenalty' | 'canLoseFunds',
  boolean
>;

function describeTier(tier: DepositTier, terms: Terms, wording: Wording): Row[] {
  const { texts, formatAmount } = wording;
  // These amounts are in whole units, and `formatAmount` expects hundredths.
  const formatUnits = (value: number) => formatAmount(value * 100);
  const rows: (Row | false)[] = [
    terms.needsDeposit && [texts.Deposit, `${formatUnits(tier.f)} - ${formatLimit(tier.t, formatUnits)}`],
    [texts.bonus, describeBonus(tier, terms, wording)],
    terms.isPercentage && [texts.MaxBonus, formatUnits(tier.maxbonus)],
    // Unlike `MaxBonus`, the text `maxBonus` is "Max bonus withdrawal".
    !terms.isDelayed && [texts.maxBonus, describeMaxWithdrawal(tier, wording)],
    [texts.wager, `x${tier.wager}`],
    [texts.bonusExpiry, String(tier.ttl)],
    tier.max_bet_amount !== 0 && [texts.maxBet, describeMaxBet(tier, terms, wording)],
    (terms.canLoseOffer || terms.hasPenalty) && [texts.penalty, describePenalty(tier, terms, wording)],
  ];
  return rows.filter((row) => row !== false);
}

function describeBonus(
  { bonus, bonus_amount }: DepositTier,
  { isPercentage, isActivated }: Terms,
  { formatAmount }: Wording,
) {
  if (isPercentage) return `${bonus} %`;
  return formatAmount(isActivated ? bonus_amount : bonus * 100);
}

function describeMaxWithdrawal(
  { active, cap, cap_percentage }: DepositTier,
  { texts: { bonus }, formatAmount, lang }: Wording,
) {
  if (!(cap > 0)) return NO_LIMIT;
  // `cap` is in hundredths if the server marks the tier as `active`, else in whole units or a percentage of the bonus.
  if (active) return formatAmount(cap);
  if (!cap_percentage) return formatAmount(cap * 100);
  const times = `x${cap / 100}`;
  return lang === ELanguage.ZH ? `${bonus} ${times}` : `${times} ${bonus}`;
}

function describeMaxBet(
  { max_bet_type, max_bet_amount }: DepositTier,
  { isDelayed }: Terms,
  { texts, formatAmount }: Wording,
) {
  const formatPercentage = (base: string) => `${max_bet_amount}% ${isDelayed ? '' : base}`;
  switch (max_bet_type) {
    case 'fixed':
      return formatAmount(max_bet_amount);
    case 'bonus':
      return formatPercentage(texts.bonus);
    case 'bonus_dep':
      return formatPercentage(texts.bonusDeposit);
    case 'fixed_percent':
      // Instead of a limit, there is a penalty: see `describePenalty`.
      return NO_LIMIT;
    default:
      return '';
  }
}

/** If the player can lose the offer or the bonus funds in one tier, all tiers show that. */
function describePenalty(
  { penalty_amount, penalty_type }: DepositTier,
  { canLoseOffer, canLoseFunds, isDelayed }: Terms,
  { texts: { bonusOffer, bonusFund } }: Wording,
) {
  if (canLoseOffer) return bonusOffer;
  if (canLoseFunds && !isDelayed) return bonusFund;
  return penalty_amount ? `${penalty_amount} ${penalty_type}` : penalty_type;
}
