import type { Gift, GiftCartSlot } from './types';

export const isCashBonus = ({ type }: Pick<Gift, 'type'>) => type === 'cash_bonus' || type === 'raw_cashbonus';

/** The place in the deposit cart that a gift would take. */
export const slotOf = (gift: Pick<Gift, 'type'>): GiftCartSlot =>
  isCashBonus(gift) ? 'cash_bonus' : 'additional_bonus';
