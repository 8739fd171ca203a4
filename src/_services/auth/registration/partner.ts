import type { RootState } from '@/app/state';
import { defineAction } from '@/core/redux/defineAction';
import type { EUserRegistration } from './actions';

// The partner who has sent the visitor is kept from the first page on, which needs nothing else of the registration.

const type: `${EUserRegistration.SET_REGISTER_PARTNER}` = '@registration/SET_REGISTER_PARTNER';

export const setRegistrationPartnerAction = defineAction(type, (partner: string | null) => ({ partner }));
export const getRegistrationPartner = (state: RootState) => state.registration.registrationPartner;
