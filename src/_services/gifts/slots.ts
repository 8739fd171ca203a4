import type { Gift, GiftCartSlot } from './types';

export const isCashBonus = ({ type }: Pick<Gift, 'type'>) => type === 'cash_bonus' || type === 'raw_cashbonus';

/** Whether the gift is activated by a deposit. Others are activated by accepting them. */
export const needsDeposit = ({ type, deposit, deposit_fulfilled }: Gift) =>
  type !== 'extra_cashback' && deposit > 0 && !deposit_fulfilled;

/** Returns the slot of the deposit cart for a gift. */
export const getCartSlot = (gift: Pick<Gift, 'type'>): GiftCartSlot =>
  isCashBonus(gift) ? 'cash_bonus' : 'additional_bonus';
