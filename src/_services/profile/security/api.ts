import { flag, record, required } from '@/core/http/readers';
import { type ServerResponse, unwrapResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { authHistoryPage } from './records';
import type { AuthHistoryPage, PasswordChange } from './types';

interface PageRequest {
  page_num?: number;
  page_size?: number;
}

export class ProfileSecurityAPI extends ServerApi {
  async changeUserPassword(fields: PasswordChange) {
    const response = await this.service.postData<ServerResponse<object>>('/jsapi/user/profile/password/save', fields);
    const { success = null, errors }: { success?: unknown; errors?: unknown } = response?.data ?? {};
    // Without `success`, an empty list of errors confirms the change.
    if (success === null && Array.isArray(errors) && !errors.length) return;
    unwrapResponse(response, { expects: 'success' });
  }

  async getAuthHistory({ page_num = 1, page_size = 10 }: PageRequest): Promise<AuthHistoryPage> {
    const page = await this.post('/jsapi/profile/security', { page_num, page_size }, authHistoryPage);
    return { authHistory: page.auth_history, pageCount: page.page_count };
  }

  /** Returns whether withdrawals to a new payment method now have to be confirmed. */
  async changePaymentConfirm(status: boolean) {
    const path = '/jsapi/user/profile/new_payment_confirm/save';
    // The server may leave out `false`, but not `true`.
    const readStatus = status ? required(flag()) : flag(false);
    return (await this.post(path, { status }, record({ payment_confirmation_enabled: readStatus })))
      .payment_confirmation_enabled;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileSecurity: ProfileSecurityAPI;
  }
}
