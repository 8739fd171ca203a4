/*
 * Keeps the state of the registration: the form's values and errors, the step, the request's
 * status, the partner, and the phone that is still to be confirmed. The registration's own actions
 * each set one part, and init data supplies the visitor's country as a preselection. Sign-in and
 * sign-out both run `resetForm`, which removes the input but keeps the partner, the constructor
 * and the detected country. The cases may assign to `state` because Redux Toolkit passes them an
 * Immer draft.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearTrustlyUserIdAction } from '@/_services/cashier/actions';
import { countries } from '@/core/global/countries';
import { setInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import type { ServerInitData } from '@/core/init-data/records';
import { keepState } from '@/core/redux/reset';
import { setUserLogout, userLoginSuccess } from '@/core/session/actions';
import {
  clearRegistrationErrorsAction,
  clearShouldConfirmUserPhoneAction,
  resetRegistrationFields,
  setRegistrationConstructorAction,
  setRegistrationErrorsAction,
  setRegistrationField,
  setRegistrationStatusAction,
  setRegistrationStep,
  setShouldConfirmUserPhoneAction,
  setTrustlyUserIdAction,
  updateRegistrationFields,
  wsCompleteRegistrationByTrustlyAction,
} from './actions';
import { setRegistrationPartnerAction } from './firstBundle';
import { registrationState as initialState, type RegistrationState } from './types';

// On sign-in and sign-out, the reducer itself clears the personal data.
keepState('registration', 'onAnySessionChange');

export const userRegistration = createReducer(initialState, (builder) =>
  builder
    .addCase(setTrustlyUserIdAction, (state, { userId }) => {
      state.trustlyTemporaryUserId = userId;
    })
    .addCase(clearTrustlyUserIdAction, clearTrustlyUser)
    .addCase(wsCompleteRegistrationByTrustlyAction, clearTrustlyUser)
    .addCase(setRegistrationStatusAction, (state, { status }) => {
      state.registrationStatus = status;
    })
    .addCase(setRegistrationErrorsAction, (state, { errors }) => {
      state.registrationErrors = errors;
    })
    .addCase(clearRegistrationErrorsAction, (state) => {
      state.registrationErrors = [];
    })
    .addCase(setShouldConfirmUserPhoneAction, (state, { phone, userId }) => {
      state.shouldConfirmPhone = { phone, userId };
      // The registration page clears `shouldConfirmPhone` when it opens the form for the SMS code, which needs this id.
      state.unconfirmedUserId = userId;
    })
    .addCase(clearShouldConfirmUserPhoneAction, (state) => {
      state.shouldConfirmPhone = null;
    })
    .addCase(setRegistrationConstructorAction, (state, { data }) => {
      state.registrationConstructor = data;
    })
    .addCase(updateRegistrationFields, (state, { data }) => {
      // Replaces all values at once, so a field that is missing in `data` is lost.
      state.fieldsValues = data;
    })
    .addCase(setRegistrationField, (state, { key, data }) => {
      // A different value replaces the whole entry, including an error stored with the old value.
      const stored = state.fieldsValues[key];
      // Setting the same value again must not remove its error.
      if (!stored || stored.value !== data.value) state.fieldsValues[key] = data;
    })
    .addCase(resetRegistrationFields, clearValues)
    .addCase(setRegistrationStep, (state, { data }) => {
      // Merges, so `data` with only a step would keep the type.
      Object.assign(state.registrationStep, data);
    })
    .addCase(setRegistrationPartnerAction, (state, { partner }) => {
      state.registrationPartner = partner;
    })
    .addCase(setInitDataAction, (state, { data }) => {
      const country = getVisitorCountry(data);
      // Init data without a known country keeps the earlier preselection.
      if (!country) return;
      // Init data may load while the form is open, after the visitor has chosen a country.
      const isChosen = state.fieldsValues.address_country_iso?.value !== state.visitorCountry;
      // Must come after the comparison with the old country. With DE stored and DE in the field, a
      // new AT changes both. With FR in the field, only `visitorCountry` becomes AT, which the
      // next reset preselects.
      state.visitorCountry = country;
      if (!isChosen) state.fieldsValues.address_country_iso = { value: country };
    })
    .addCase(userLoginSuccess, (state) => {
      resetForm(state);
      // Done here and not in `resetForm`, which the sign-out shares.
      state.shouldConfirmPhone = null;
    })
    // The page for missing account details still needs `shouldConfirmPhone` after a sign-out.
    .addCase(setUserLogout, resetForm),
);

function clearTrustlyUser(state: RegistrationState) {
  state.trustlyTemporaryUserId = null;
}

function clearValues(state: RegistrationState) {
  // The initial values alone would lose the detected country, which is known only after init data
  // has loaded.
  state.fieldsValues = { ...initialState.fieldsValues, address_country_iso: { value: state.visitorCountry } };
}

function resetForm(state: RegistrationState) {
  clearTrustlyUser(state);
  clearValues(state);
  state.registrationErrors = [];
  // Sharing the initial object is possible because a later `setRegistrationStep` changes Immer's
  // draft of it and not the object itself.
  state.registrationStep = initialState.registrationStep;
}

/**
 * Ontario's regulation decides before any location. Otherwise the first code found in the list of
 * countries wins: "EU" and "AT" give "AT", while "T1" and "EU" give undefined.
 */
function getVisitorCountry({ regulation, geo_ip, remote_country_code }: Partial<ServerInitData>) {
  if (regulation === EInitDataRegulation.ONTARIO) return 'CA';
  // Location services also send codes that stand for no country, such as "EU".
  return [geo_ip?.iso, remote_country_code].find((iso) => countries.some(({ code }) => code === iso));
}
