import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { setInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import type { ServerInitData } from '@/core/init-data/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { wsCompleteRegistrationByTrustlyAction } from './actions';
import type { RegistrationState } from './types';

const initialState: RegistrationState = {
  trustlyTemporaryUserId: null,
  registrationStatus: ERequestStatus.INIT,
  registrationErrors: [],
  shouldConfirmPhone: null,
  registrationConstructor: null,
  fieldsValues: {
    currency: {},
    address_country_iso: {},
    terms: { value: false },
    subscribed: { value: false },
  },
  registrationStep: { type: 'default', step: 1 },
  registrationPartner: null,
};

export const registrationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setInitDataAction, (state, { data }) => {
      const country = getVisitorCountry(data);
      if (country) state.fieldsValues.address_country_iso = { value: country };
    })
    .addCase(wsCompleteRegistrationByTrustlyAction, (state) => {
      state.trustlyTemporaryUserId = null;
    })
    .addCase(userLoginSuccess, (state) => {
      forgetAnswers(state);
      state.shouldConfirmPhone = null;
    })
    .addCase(setUserLogout, forgetAnswers),
);

/** What was typed holds a name, an address and a password; the country is the visitor's own. */
function forgetAnswers(state: RegistrationState) {
  state.trustlyTemporaryUserId = null;
  state.registrationErrors = [];
  state.registrationStep = initialState.registrationStep;
  state.fieldsValues = {
    ...initialState.fieldsValues,
    address_country_iso: state.fieldsValues.address_country_iso ?? {},
  };
}

/** Change records of init data name no country. */
function getVisitorCountry({ regulation, geo_ip, remote_country_code }: Partial<ServerInitData>) {
  return regulation === EInitDataRegulation.ONTARIO ? 'CA' : geo_ip?.iso || remote_country_code;
}
