import { NotificationsErrorException, ProfileInfoFieldsException } from '@/_services/auth/exceptions';
import { joinErrors, requireUser } from '@/_services/auth/parsers';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { InitDataChange } from '@/core/init-data/types';
import { parseNotifications, parseTermsData, type ServerTerms } from './parsers';
import type { UserInfoStatus, UserNotification, UserRecord, UserStatuses } from './types';

type Errors = Record<string, string | string[]>;

/** `errors` says which address has to be confirmed before the server tells more. */
interface UserInfo {
  user?: UserRecord;
  errors?: {
    can_change_email?: boolean;
    confirm_attempts_limit_reached?: boolean;
    user_email?: string;
    user_id?: string;
  };
}

interface CurrencyAnswer {
  success?: boolean;
  user?: UserRecord;
}

export class User extends ServerApi {
  /** `userId` names a player whose registration is still under way. */
  changeLanguage(lang: string, userId?: string) {
    return this.post<{ init_data_change?: InitDataChange }>('/jsapi/user/change/lang', { lang, user_id: userId });
  }

  /** The whole record, or only some of its fields. */
  async getUserInfo(fields: (keyof UserRecord)[] = []) {
    const path = `/jsapi/user/info?${setSearchProps({ fields: fields.join(',') })}`;
    const { data } = await this.service.getData<{ data?: UserInfo }>(path);
    return data;
  }

  changeUserNickname(value: string) {
    return this.service.postData<{
      data?: { t_nick?: string; t_nick_num?: number; errors?: Errors };
    }>('/jsapi/user/account/t_nick/save', { value });
  }

  async changeUserProfileInfo(info: Partial<UserRecord>) {
    const data = await this.post<{ user?: UserRecord; errors?: Errors }>('/jsapi/user/account/profile/save', info);
    if (data?.errors) throw new ProfileInfoFieldsException(joinErrors(data.errors, ' '));
    return requireUser(data);
  }

  async confirmSafetyUserFunds() {
    const data = await this.post<{ success?: boolean }>('/jsapi/user/accept_cashier_popup', { cashier_popup: true });
    return data?.success;
  }

  async confirmUserLimitsDeposit() {
    const path = '/jsapi/user/accept_deposit_limits_popup';
    return (await this.post<{ success?: boolean }>(path, { deposit_limits_popup: true }))?.success;
  }

  async acceptRGReminderPopup() {
    const path = '/jsapi/user/accept_rg_reminder_popup';
    return (await this.post<{ success?: boolean }>(path, { rg_reminder_popup: true }))?.success;
  }

  async checkPassword(password: string) {
    const data = await this.post<{ password_match?: boolean }>('/jsapi/user/password/recheck', { password });
    return data?.password_match;
  }

  getUserStatuses() {
    return this.service.getData<{ data?: UserStatuses }>('/jsapi/vip_program/statuses');
  }

  getUserInfoStatuses() {
    return this.service.getData<{ data?: UserInfoStatus }>('/jsapi/vip_program/users_info');
  }

  async checkFieldValidation({ field, value }: { field: string; value: unknown }) {
    return (await this.post<{ valid?: boolean }>('/jsapi/form/validate_field', { field, value }))?.valid;
  }

  passwordRecovery({ email, captcha }: { email: string; captcha?: string }) {
    const path = '/jsapi/user/password/recovery';
    return this.post<{ errors?: Errors; send_delay?: number }>(path, { email, captcha });
  }

  async checkPasswordToken({ token, phone }: { token: string; phone?: string }) {
    const path = '/jsapi/user/password/check_token';
    return (await this.post<{ success?: boolean }>(path, { code: token, phone }))?.success;
  }

  setNewUserPassword({ token, password, phone }: { token: string; password: string; phone?: string }) {
    const path = '/jsapi/user/password/change/';
    return this.post<{ success?: boolean; errors?: Errors }>(path, { code: token, password, phone });
  }

  setUserActiveCurrency({ currency }: { currency: string }) {
    return this.post<CurrencyAnswer>('/jsapi/user/set_currency/chosen', { currency });
  }

  setUserGameCurrency({ currency }: { currency: string }) {
    return this.post<CurrencyAnswer>('/jsapi/user/set_currency/game', { currency });
  }

  /** The wallets that the player wants to see. */
  setUserCurrencies({ currencies }: { currencies: string[] }) {
    return this.post<CurrencyAnswer>('/jsapi/user/set_visible_currencies', { currencies });
  }

  async sendCustomColor({ email, style }: { email: string; style: string }) {
    return (await this.post<{ success?: boolean }>('/jsapi/customizer', { email, style }))?.success;
  }

  private async post<Data>(path: string, body: object) {
    const { data } = await this.service.postData<{ data?: Data }>(path, body);
    return data;
  }
}

export class Terms extends ServerApi {
  async getTermsData() {
    const path = '/jsapi/user/popup_accept_terms_settings';
    const { data } = await this.service.getData<{ data?: ServerTerms }>(path);
    // Without the boxes that the server wants ticked, the player would accept unasked.
    if (!data) throw new Error('The answer holds no terms');
    return parseTermsData(data);
  }

  async acceptTermsData(body: object) {
    const { data } = await this.service.postData<{ data?: { user?: UserRecord } }>('/jsapi/user/accept_terms', body);
    return requireUser(data).user;
  }
}

export class Notifications extends ServerApi {
  async load() {
    const { data } = await this.service.getData<{
      data?: { notifications?: UserNotification[]; errors?: unknown[] };
    }>('/jsapi/user/notifications/list');
    if (data?.errors?.length) throw new NotificationsErrorException();
    return parseNotifications(data?.notifications);
  }

  /** Whether the server takes it or not, the player has seen them. */
  async setViewed(notifications: string[]) {
    await this.service.postData('/jsapi/user/notifications/set_viewed', { notifications }).catch(() => {});
    return true;
  }
}
