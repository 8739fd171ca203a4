import { defineAction } from '@/core/redux/defineAction';
import type { UserRecord } from './records';

export const getUserEmailResend = defineAction('@emailConfirmation/GET_RESEND', (email: string, showModal = false) => ({
  email,
  showModal,
}));

/** Returns whether the address is unconfirmed, even if the player may sign in without the confirmation. */
export const isEmailUnconfirmed = ({ can_change_email, should_confirm_email }: UserRecord) =>
  Boolean(can_change_email || should_confirm_email);
