/*
 * Holds the partner's action and selector; `EUserRegistration` is imported only as a type, so this
 * import loads nothing from `./actions` at run time.
 */
import type { RootState } from '@/app/state';
import { defineAction } from '@/core/redux/defineAction';
import type { EUserRegistration } from './actions';

/** The affiliate partner who referred the visitor. */
export const setRegistrationPartnerAction = defineAction(
  '@registration/SET_REGISTER_PARTNER' satisfies `${EUserRegistration.SET_REGISTER_PARTNER}`,
  (partner: string | null) => ({ partner }),
);
export const getRegistrationPartner = (state: RootState) => state.registration.registrationPartner;
