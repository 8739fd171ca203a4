import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { ERegistrationTypes } from '@/core/init-data/enums';
import {
  getInitDataAuthTypesSelector,
  getInitDataLanguageSelector,
  getInitDataOptionalNickForLangRegistrationSelector,
  getInitDataShowPhoneInRegistrationSelector,
  getInitDataUseSimplifiedRegistrationSelector,
} from '@/core/init-data/selectors';

export const getRegistrationRequestStatusSelector = (state: RootState) => state.registration.registrationStatus;
export const getRegistrationErrorsSelector = (state: RootState) => state.registration.registrationErrors;
export const getRegistrationPhoneConfirmSelector = (state: RootState) => state.registration.shouldConfirmPhone;
export const getUnconfirmedUserId = (state: RootState) => state.registration.unconfirmedUserId;
export const getRegistrationConstructorFormSelector = (state: RootState) => state.registration.registrationConstructor;
export const getRegistrationConstructorFormFieldsSelector = (state: RootState) =>
  state.registration.registrationConstructor?.form;
export const getRegistrationFieldsValues = (state: RootState) => state.registration.fieldsValues;
export const getRegistrationStep = (state: RootState) => state.registration.registrationStep;
export const getIsSimplifiedRegistrationSelector = getInitDataUseSimplifiedRegistrationSelector;

/** The server may also offer types that the app has no form for. */
const knownTypes: string[] = Object.values(ERegistrationTypes);

export const getActiveRegistrationTypesSelector = createSelector(
  getRegistrationConstructorFormFieldsSelector,
  getInitDataAuthTypesSelector,
  (form, authTypes) => (form ? Object.keys(form) : authTypes)?.filter((type) => knownTypes.includes(type)),
);

export const getIsUsernameDisabledSelector = (state: RootState) =>
  Boolean(
    getInitDataOptionalNickForLangRegistrationSelector(state)?.includes(getInitDataLanguageSelector(state) ?? ''),
  );

export const getShowPhoneInputInRegistrationSelector = (state: RootState) =>
  !getIsSimplifiedRegistrationSelector(state) || Boolean(getInitDataShowPhoneInRegistrationSelector(state));

export const getRegistrationSendFieldsNames = createSelector(
  getRegistrationConstructorFormFieldsSelector,
  (form) =>
    form &&
    Object.fromEntries(Object.entries(form).map(([type, steps]) => [type, steps.flat().map(({ name }) => name)])),
);

/** @public Not used yet. */
export const getActiveRegistrationSendFieldsNames = (state: RootState) =>
  getRegistrationSendFieldsNames(state)?.[getRegistrationStep(state).type];
