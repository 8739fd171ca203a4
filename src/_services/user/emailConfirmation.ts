import { defineAction } from '@/core/redux/defineAction';

export const getUserEmailResend = defineAction('@emailConfirmation/GET_RESEND', (email: string, showModal = false) => ({
  email,
  showModal,
}));
