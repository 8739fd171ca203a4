import type { Gift, GiftCartSlot } from './types';

export const isCashBonus = ({ type }: Pick<Gift, 'type'>) => type === 'cash_bonus' || type === 'raw_cashbonus';

/** A gift that still needs a deposit is activated by it, any other one by accepting it. */
export const needsDeposit = ({ type, deposit, deposit_fulfilled }: Gift) =>
  type !== 'extra_cashback' && deposit > 0 && !deposit_fulfilled;

/** The place in the deposit cart that a gift would take. */
export const slotOf = (gift: Pick<Gift, 'type'>): GiftCartSlot =>
  isCashBonus(gift) ? 'cash_bonus' : 'additional_bonus';
