/*
 * Sends the registration's requests: it loads the form's configuration, creates accounts through
 * two server paths, and starts or cancels a registration through a bank. Both account requests go
 * through `register`, which brings successful and failed responses into one result type, so a
 * caller has to look at `errors` itself. One Tap differs: it leaves for a callback URL instead of
 * returning data.
 */
import { id, optional, record, required, text } from '@/core/http/readers';
import { isErrorResponse, unwrapResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { loginBody, type SignInOrErrors, signInOrErrors } from '../records';
import { registrationConstructor } from './records';

const bankRegistration = record({
  cash_url: optional(text()),
  cash_js_url: optional(text()),
  user_temporary_id: required(id()),
});

export class Registration extends ServerApi {
  registerConstructor(partner?: string | null) {
    const path = `/jsapi/constructor/registration?${setSearchProps({ partner })}`;
    return this.get(path, registrationConstructor);
  }

  registerUser(fields: Record<string, unknown>) {
    return this.register('/jsapi/user/create', fields);
  }

  registerByShort(fields: Record<string, unknown>) {
    return this.register('/jsapi/user/simple/create', fields);
  }

  registerByTrustly(fields: Record<string, unknown> = {}) {
    return this.post('/jsapi/trustly/bankid', fields, bankRegistration);
  }

  cancelRegistration() {
    return this.send('/jsapi/trustly/cancel', {}, { expects: 'success' });
  }

  registerByOneTap({ token, partner }: { token: string; partner?: string | null }) {
    const query = setSearchProps({ code: token, partner, type: 'one-tap' });
    return this.service.redirectToUrl(`/login/google/callback?${query}`);
  }

  /** Returns error responses instead of throwing: a created account can also be reported as an error. */
  private async register(path: string, fields: Record<string, unknown>): Promise<SignInOrErrors> {
    const response = await this.service.postData<object>(path, fields);
    if (!isErrorResponse(response)) return signInOrErrors(unwrapResponse(response));
    // An error body may still contain data of the new account, so both parts are merged into one
    // object.
    const { data, errors } = loginBody(response);
    return { errors, ...data };
  }
}

/**
 * Declaration merging makes `API.Registration` known to TypeScript. It has no effect at run time.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    Registration: Registration;
  }
}
