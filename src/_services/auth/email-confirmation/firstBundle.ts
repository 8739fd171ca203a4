import { defineAction } from '@/core/redux/defineAction';
import type { PendingEmailConfirmation } from './types';

/** Without an address, ends the confirmation. */
export const setShowEmailConfirmationWithCode = defineAction(
  '@emailConfirmation/SET_SHOW_EMAIL_CONFIRMATION_WITH_CODE',
  ({
    canChangeEmail = false,
    limitReached = false,
    userEmail,
    userId,
    mailBoxLink,
  }: Partial<PendingEmailConfirmation> & { limitReached?: boolean }) => ({
    canChangeEmail,
    limitReached,
    userEmail,
    userId,
    mailBoxLink,
  }),
);
