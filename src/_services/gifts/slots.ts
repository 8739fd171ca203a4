import type { Gift, GiftCartSlot } from './types';

export const isCashBonus = ({ type }: Pick<Gift, 'type'>) => type === 'cash_bonus' || type === 'raw_cashbonus';

/** A gift that needs a deposit is activated by it, any other one by accepting it. */
export const needsDeposit = ({ type, deposit }: Gift) => type !== 'extra_cashback' && Number(deposit) > 0;

/** The place in the deposit cart that a gift would take. */
export const slotOf = (gift: Pick<Gift, 'type'>): GiftCartSlot =>
  isCashBonus(gift) ? 'cash_bonus' : 'additional_bonus';
