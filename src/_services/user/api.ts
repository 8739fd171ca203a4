import type { Refusal } from '@/core/http/answer';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { joinErrors } from '@/core/http/serverTexts';
import type { InitDataChange } from '@/core/init-data/types';
import { createEmailCodeDemand, NotificationsErrorException, ProfileInfoFieldsException } from './exceptions';
import { parseNotifications, parseTermsData, type ServerTerms } from './parsers';
import { requireUser } from './requireUser';
import type { CustomColors, UserInfoStatus, UserNotification, UserRecord, UserStatuses } from './types';

interface CurrencyAnswer {
  user?: UserRecord;
}

export class User extends ServerApi {
  /** `userId` names a player whose registration is still under way. */
  changeLanguage(lang: string, userId?: string) {
    return this.oldPost<{ init_data_change?: InitDataChange }>('/jsapi/user/change/lang', { lang, user_id: userId });
  }

  /** The whole record, or only some of its fields. The server may want an address confirmed before it tells more. */
  async getUserInfo(fields: (keyof UserRecord)[] = []) {
    const path = `/jsapi/user/info?${setSearchProps({ fields: fields.join(',') })}`;
    const refusals = ({ errors }: Refusal) => createEmailCodeDemand(errors);
    const { user } = await this.oldGet<{ user?: UserRecord }>(path, { refusals });
    // Some servers write nobody as an empty record; a player may have none of a few fields.
    return { user: fields.length || user?._id ? user : undefined };
  }

  changeUserNickname(value: string) {
    return this.oldPost<{ t_nick?: string; t_nick_num?: number }>('/jsapi/user/account/t_nick/save', { value });
  }

  async changeUserProfileInfo(info: Partial<UserRecord>) {
    const path = '/jsapi/user/account/profile/save';
    return requireUser(
      await this.oldPost<{ user?: UserRecord }>(path, info, {
        refusals: ({ errors }) => new ProfileInfoFieldsException(joinErrors(errors, ' ')),
      }),
    );
  }

  confirmSafetyUserFunds() {
    return this.oldPost('/jsapi/user/accept_cashier_popup', { cashier_popup: true });
  }

  confirmUserLimitsDeposit() {
    return this.oldPost('/jsapi/user/accept_deposit_limits_popup', { deposit_limits_popup: true });
  }

  acceptRGReminderPopup() {
    return this.oldPost('/jsapi/user/accept_rg_reminder_popup', { rg_reminder_popup: true }, { due: 'success' });
  }

  async checkPassword(password: string) {
    const path = '/jsapi/user/password/recheck';
    return (await this.oldPost<{ password_match?: boolean }>(path, { password }, { isQuestion: true })).password_match;
  }

  getUserStatuses() {
    return this.oldGet<UserStatuses>('/jsapi/vip_program/statuses');
  }

  getUserInfoStatuses() {
    return this.oldGet<UserInfoStatus>('/jsapi/vip_program/users_info');
  }

  async checkFieldValidation({ field, value }: { field: string; value: unknown }) {
    return (await this.oldPost<{ valid?: boolean }>('/jsapi/form/validate_field', { field, value })).valid;
  }

  passwordRecovery({ email, captcha }: { email: string; captcha?: string }) {
    return this.oldPost<{ send_delay?: number }>('/jsapi/user/password/recovery', { email, captcha });
  }

  checkPasswordToken({ token, phone }: { token: string; phone?: string }) {
    return this.oldPost(
      '/jsapi/user/password/check_token',
      { code: token, phone },
      { due: 'success', isQuestion: true },
    );
  }

  setNewUserPassword({ token, password, phone }: { token: string; password: string; phone?: string }) {
    return this.oldPost('/jsapi/user/password/change/', { code: token, password, phone }, { due: 'success' });
  }

  setUserActiveCurrency({ currency }: { currency: string }) {
    return this.oldPost<CurrencyAnswer>('/jsapi/user/set_currency/chosen', { currency }, { due: 'success' });
  }

  setUserGameCurrency({ currency }: { currency: string }) {
    return this.oldPost<CurrencyAnswer>('/jsapi/user/set_currency/game', { currency }, { due: 'success' });
  }

  /** The wallets that the player wants to see. */
  setUserCurrencies({ currencies }: { currencies: string[] }) {
    return this.oldPost<CurrencyAnswer>('/jsapi/user/set_visible_currencies', { currencies }, { due: 'success' });
  }

  sendCustomColor({ email, style }: CustomColors) {
    return this.oldPost('/jsapi/customizer', { email, style }, { due: 'success' });
  }
}

export class Terms extends ServerApi {
  /** Without the boxes that the server wants ticked, the player would accept unasked. */
  async getTermsData() {
    return parseTermsData(await this.oldGet<ServerTerms>('/jsapi/user/popup_accept_terms_settings'));
  }

  async acceptTermsData(body: object) {
    return requireUser(await this.oldPost<{ user?: UserRecord }>('/jsapi/user/accept_terms', body)).user;
  }
}

export class Notifications extends ServerApi {
  async load() {
    const { notifications } = await this.oldGet<{ notifications?: UserNotification[] }>(
      '/jsapi/user/notifications/list',
      {
        refusals: () => new NotificationsErrorException(),
      },
    );
    return parseNotifications(notifications);
  }

  /** Whether the server takes it or not, the player has seen them. */
  async setViewed(notifications: string[]) {
    await this.oldPost('/jsapi/user/notifications/set_viewed', { notifications }, { due: 'nothing' }).catch(() => {});
    return true;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    User: User;
    UserNotifications: Notifications;
    UserTerms: Terms;
  }
}
