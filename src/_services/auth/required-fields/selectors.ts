import type { RootState } from '@/app/state';

export const getFillRequiredFieldsError = (state: RootState) => state.fillRequiredFields.error;
export const getFillRequiredFieldsRequestStatus = (state: RootState) => state.fillRequiredFields.request;
/** After the form for missing account details: the address to confirm. */
export const getShouldConfirmEmail = (state: RootState) => state.fillRequiredFields.shouldConfirmEmail;
export const getShouldConfirmUserPhone = (state: RootState) => state.registration.shouldConfirmPhone;
