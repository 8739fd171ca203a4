import type { Gift } from '../types';

/** Whether the gift can't be activated or collected yet. */
export function isButtonDisabled({ type, is_accepted, cashback_amount, activate_condition }: Gift) {
  if (type === 'extra_cashback') return is_accepted && !cashback_amount;
  if (type !== 'user_offer') return false;
  return Object.values(activate_condition).some(({ current_value, end_value }) => current_value < end_value);
}
