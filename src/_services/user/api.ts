import { flag, list, number, optional, record, required, text } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { joinErrors } from '@/core/http/serverTexts';
import { initDataChange } from '@/core/init-data/records';
import { createEmailCodeException, NotificationsErrorException, ProfileInfoFieldsException } from './exceptions';
import { serverTerms, userInfoStatus, userNotification, userStatuses } from './furtherRecords';
import { parseNotifications, parseTermsData } from './parsers';
import { type UserChange, type UserRecord, userChange, userFields, userRecord } from './records';
import type { CustomColors } from './types';

const wholeUser = record({ user: required(userRecord) });
/** The amounts in the response are in this currency. */
const userInCurrency = record({ user: required(record({ ...userFields, currency: required(text()) })) });

export class User extends ServerApi {
  /** `userId`: a player whose registration isn't complete yet. */
  changeLanguage(lang: string, userId?: string) {
    const answer = record({ init_data_change: initDataChange });
    return this.post('/jsapi/user/change/lang', { lang, user_id: userId }, answer);
  }

  /** Loads the whole record, or only the given fields. Throws if the server demands an e-mail confirmation first. */
  getUserInfo(): Promise<{ user?: UserRecord }>;
  getUserInfo(fields: (keyof UserRecord)[]): Promise<{ user?: UserChange }>;
  getUserInfo(fields: (keyof UserRecord)[] = []) {
    const path = `/jsapi/user/info?${setSearchProps({ fields: fields.join(',') })}`;
    const answer = record({ user: optional<UserChange>(fields.length ? userChange : userRecord) });
    return this.get(path, answer, { exceptions: ({ errors }) => createEmailCodeException(errors) });
  }

  changeUserNickname(value: string) {
    const nickname = record({ t_nick: required(text()), t_nick_num: number() });
    return this.post('/jsapi/user/account/t_nick/save', { value }, nickname);
  }

  changeUserProfileInfo(info: Partial<UserRecord>) {
    return this.post('/jsapi/user/account/profile/save', info, wholeUser, {
      exceptions: ({ errors }) => new ProfileInfoFieldsException(joinErrors(errors, ' ')),
    });
  }

  confirmSafetyUserFunds() {
    return this.send('/jsapi/user/accept_cashier_popup', { cashier_popup: true });
  }

  confirmUserLimitsDeposit() {
    return this.send('/jsapi/user/accept_deposit_limits_popup', { deposit_limits_popup: true });
  }

  acceptRGReminderPopup() {
    return this.send('/jsapi/user/accept_rg_reminder_popup', { rg_reminder_popup: true }, { expects: 'success' });
  }

  async checkPassword(password: string) {
    const path = '/jsapi/user/password/recheck';
    const answer = record({ password_match: flag() });
    return (await this.post(path, { password }, answer, { isReadOnly: true })).password_match;
  }

  getUserStatuses() {
    return this.get('/jsapi/vip_program/statuses', userStatuses);
  }

  getUserInfoStatuses() {
    return this.get('/jsapi/vip_program/users_info', userInfoStatus);
  }

  async checkFieldValidation({ field, value }: { field: string; value: unknown }) {
    return (await this.post('/jsapi/form/validate_field', { field, value }, record({ valid: flag() }))).valid;
  }

  passwordRecovery({ email, captcha }: { email: string; captcha?: string }) {
    const answer = record({ send_delay: optional(number()) });
    return this.post('/jsapi/user/password/recovery', { email, captcha }, answer);
  }

  checkPasswordToken({ token, phone }: { token: string; phone?: string }) {
    return this.send(
      '/jsapi/user/password/check_token',
      { code: token, phone },
      { expects: 'success', isReadOnly: true },
    );
  }

  setNewUserPassword({ token, password, phone }: { token: string; password: string; phone?: string }) {
    return this.send('/jsapi/user/password/change/', { code: token, password, phone }, { expects: 'success' });
  }

  setUserActiveCurrency({ currency }: { currency: string }) {
    return this.post('/jsapi/user/set_currency/chosen', { currency }, userInCurrency, { expects: 'success' });
  }

  setUserGameCurrency({ currency }: { currency: string }) {
    return this.post('/jsapi/user/set_currency/game', { currency }, userInCurrency, { expects: 'success' });
  }

  /** Currencies of the visible wallets. */
  setUserCurrencies({ currencies }: { currencies: string[] }) {
    return this.post('/jsapi/user/set_visible_currencies', { currencies }, userInCurrency, { expects: 'success' });
  }

  sendCustomColor({ email, style }: CustomColors) {
    return this.send('/jsapi/customizer', { email, style }, { expects: 'success' });
  }
}

export class Terms extends ServerApi {
  async getTermsData() {
    return parseTermsData(await this.get('/jsapi/user/popup_accept_terms_settings', serverTerms));
  }

  async acceptTermsData(body: object) {
    return (await this.post('/jsapi/user/accept_terms', body, wholeUser)).user;
  }
}

export class Notifications extends ServerApi {
  async load() {
    const answer = record({ notifications: list(userNotification) });
    const { notifications } = await this.get('/jsapi/user/notifications/list', answer, {
      exceptions: () => new NotificationsErrorException(),
    });
    return parseNotifications(notifications);
  }

  /** Marks notifications as read. Errors are ignored. */
  async setViewed(notifications: string[]) {
    await this.send('/jsapi/user/notifications/set_viewed', { notifications }, { expects: 'nothing' }).catch(() => {});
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
